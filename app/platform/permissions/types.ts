/** Asks for access to the camera when the app starts; on Android, also for notifications. */
export type RequestPermissions = () => Promise<void>

/**
 * Asks for access to the camera. "blocked" means that the system no longer shows its dialog, so the user can only allow
 * access in the settings.
 */
export type AskForCamera = () => Promise<'granted' | 'denied' | 'blocked'>

/** Opens the app's page in the system settings. */
export type OpenSettings = () => Promise<void>
