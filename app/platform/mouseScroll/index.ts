import type { EnableMouseScroll } from './types'

/** Does nothing, because native scroll views already support a mouse. */
export const enableMouseScroll: EnableMouseScroll = () => undefined
