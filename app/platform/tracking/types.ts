/**
 * Lets the user decide whether the app may follow what they do in it. iOS asks by itself, newer Androids leave the
 * question to the app, and in a browser there is nothing to ask.
 */
export type RequestTracking = (askUser: () => void) => void
