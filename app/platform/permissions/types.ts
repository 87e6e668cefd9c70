/** Asks for the camera and for notifications at the start. `askForCamera` asks again when it is needed. */
export type RequestPermissions = () => Promise<void>

/** "blocked": the system doesn't ask the user any more, so only `openSettings` leads to the camera. */
export type AskForCamera = () => Promise<'granted' | 'denied' | 'blocked'>

/** Opens the settings that the system has for this app. */
export type OpenSettings = () => Promise<void>
