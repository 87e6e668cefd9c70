import type { EnableMouseScroll } from './types'

/** Phones and tablets scroll by a mouse of themselves. */
export const enableMouseScroll: EnableMouseScroll = () => undefined
