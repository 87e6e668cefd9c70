import type { RunInBackground } from './types'

/** Does nothing: an open page has its own listeners, and a closed page receives no messages. */
export const runInBackground: RunInBackground = () => undefined
