import type { Picture } from './types'

/** The address of a photo that takes up to a third of the app's width. */
export const smallPhoto = ({ c_smallUrl, c_url, c_largeUrl }: Picture = {}) => c_smallUrl || c_url || c_largeUrl

/** The address of a photo up to the app's width: the same as on the cards of lists, so it may be there already. */
export const cardPhoto = ({ c_url, c_largeUrl }: Picture = {}) => c_url || c_largeUrl
