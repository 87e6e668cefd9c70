import type { PhotoSizes } from './types'

/** Returns the URL of a photo that is drawn at up to a third of the screen width. */
export const smallPhoto = ({ c_smallUrl, c_url, c_largeUrl }: PhotoSizes = {}) => c_smallUrl || c_url || c_largeUrl

/** Returns the URL of a photo that is drawn at up to the full screen width. Cards use it too, so it is often cached. */
export const cardPhoto = ({ c_url, c_largeUrl }: PhotoSizes = {}) => c_url || c_largeUrl
