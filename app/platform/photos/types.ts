export interface Photo {
  /** For showing it until the backend has its own. */
  uri: string
  name: string
  type: 'image/jpeg'
  /** The photo itself, without any prefix. */
  base64: string
}

/**
 * One photo of the user's, made small enough for a phone network. Nothing when the user has changed his mind or the
 * picture cannot be read; who has blocked the camera is led to the settings.
 */
export type GetPhoto = (source: 'camera' | 'library') => Promise<Photo | undefined>
