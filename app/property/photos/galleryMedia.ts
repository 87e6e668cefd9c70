import { pictureOfVideo, videoIdOf } from '@/core/videoService'

export interface GalleryMedia {
  type?: string
  c_largeUrl?: string
  c_url?: string
  /** The URL of a video, or of a photo by a guest. */
  url?: string
  /** The preview picture of a video, or a small version of a photo. */
  thumbnail?: string
  imageDescription?: string
}

export interface GallerySection {
  title: string
  media: GalleryMedia[]
}

/** Some photos have another `type` or none. They are recognized by a `c_largeUrl` without a `url`. */
export const isPhoto = ({ type, c_largeUrl, url }: GalleryMedia) => type === 'photo' || Boolean(c_largeUrl && !url)

export const photoOf = (photo: string | GalleryMedia) =>
  typeof photo === 'string' ? photo : photo.c_largeUrl || (isPhoto(photo) && photo.url) || undefined

/** Returns the URL for showing a photo as wide as the screen. */
export const tileOf = (photo: string | GalleryMedia) => (typeof photo === 'object' && photo.c_url) || photoOf(photo)

/** Returns the URL of the preview picture of a video. */
export function stillOf({ url = '', thumbnail }: GalleryMedia) {
  const id = videoIdOf(url)
  return id === undefined ? thumbnail : pictureOfVideo(id)
}
