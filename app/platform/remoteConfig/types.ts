export const REMOTE_CONFIG_KEY = '@KWE:REMOTE_CONFIG'

/** Settings that can be changed remotely, with their default values. */
export const remoteDefaults = {
  app_version: true,
  android_ssl: false,
  hideGoogleSSO: false,
  showChatCS: false,
  show_reviews: false,
  show_qnas: false,
}

export type RemoteConfig = typeof remoteDefaults
