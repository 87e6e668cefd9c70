/**
 * Asks for permission to track the user. iOS shows its own dialog, Android 13 and later calls `askUser`, and browsers
 * do nothing. Resolves once iOS has the answer.
 */
export type RequestTracking = (askUser: () => void) => Promise<void>
