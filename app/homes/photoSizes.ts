import type { Picture } from './types'

/** The address of a photo that takes up to a third of the app's width. */
export const smallPhoto = ({ c_smallUrl, c_url, c_largeUrl }: Picture = {}) => c_smallUrl || c_url || c_largeUrl

/** The address of a photo for up to the app's width. Cards in lists use the same one, so it is often loaded. */
export const cardPhoto = ({ c_url, c_largeUrl }: Picture = {}) => c_url || c_largeUrl
