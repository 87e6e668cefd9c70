import type { RunInBackground } from './types'

/** An open page hears everything itself, and a closed one nothing. */
export const runInBackground: RunInBackground = () => undefined
