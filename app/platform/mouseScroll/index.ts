import type { EnableMouseScroll } from './types'

/** The native scroll views handle a mouse themselves. */
export const enableMouseScroll: EnableMouseScroll = () => undefined
