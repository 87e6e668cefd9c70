import type { RunInBackground } from './types'

/** An open page has its own listeners, and a closed one gets no messages. */
export const runInBackground: RunInBackground = () => undefined
