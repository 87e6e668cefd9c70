export interface Photo {
  /** The address for showing the photo before it is uploaded. */
  uri: string
  name: string
  type: 'image/jpeg'
  /** The data of the photo, without a prefix. */
  base64: string
}

/**
 * One photo of the user's, made small enough for a phone network. Nothing when the user has changed his mind or the
 * picture cannot be read; who has blocked the camera is led to the settings.
 */
export type GetPhoto = (source: 'camera' | 'library') => Promise<Photo | undefined>
