import type { KeepCaret } from './types'

/** Phones keep it by themselves. */
export const keepCaret: KeepCaret = () => undefined
