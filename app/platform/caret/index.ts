import type { KeepCaret } from './types'

/** Phones keep the caret in place by themselves. */
export const keepCaret: KeepCaret = () => undefined
