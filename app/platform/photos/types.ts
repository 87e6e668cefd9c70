export interface Photo {
  /** A file or data URL for showing the photo before it is uploaded. */
  uri: string
  name: string
  type: 'image/jpeg'
  /** The base64 data without the "data:image/jpeg;base64," prefix. */
  base64: string
}

/**
 * Lets the user take or choose a photo, and scales it down. Returns undefined if the user cancels, and "unreadable" if
 * the file is no photo that the device can read. If access to the camera is blocked, a dialog offers to open the
 * settings.
 */
export type GetPhoto = (source: 'camera' | 'library') => Promise<Photo | 'unreadable' | undefined>
