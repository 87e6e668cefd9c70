import type { PhotoSizes } from './types'

/** Returns the URL for showing a photo at up to a third of the screen width. */
export const smallPhoto = ({ c_smallUrl, c_url, c_largeUrl }: PhotoSizes = {}) => c_smallUrl || c_url || c_largeUrl

/** Returns the URL for showing a photo at up to the full screen width. */
export const cardPhoto = ({ c_url, c_largeUrl }: PhotoSizes = {}) => c_url || c_largeUrl
