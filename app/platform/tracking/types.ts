/**
 * Asks for the permission to track the user. iOS has its own question, newer Androids leave it to the app, and browsers
 * need none.
 */
export type RequestTracking = (askUser: () => void) => void
