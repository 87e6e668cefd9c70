export interface Photo {
  /** The address for showing the photo before it is uploaded. */
  uri: string
  name: string
  type: 'image/jpeg'
  /** The data of the photo, without a prefix. */
  base64: string
}

/**
 * Lets the user take or choose a photo, and makes it small enough for a phone network. Undefined when the user cancels
 * or the picture cannot be read. Users who have blocked the camera are led to the settings.
 */
export type GetPhoto = (source: 'camera' | 'library') => Promise<Photo | undefined>
