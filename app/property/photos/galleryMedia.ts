import { pictureOfVideo, videoIdOf } from '@/core/videoService'

/** A photo or a video, as it arrives. */
export interface GalleryMedia {
  type?: string
  c_largeUrl?: string
  c_url?: string
  /** The address of a video, or of a photo by a guest. */
  url?: string
  /** The picture of a video, or a small size of a photo. */
  thumbnail?: string
  imageDescription?: string
}

export interface GallerySection {
  title: string
  media: GalleryMedia[]
}

/** An entry of another type is a photo too when it has no video. */
export const isPhoto = ({ type, c_largeUrl, url }: GalleryMedia) => type === 'photo' || Boolean(c_largeUrl && !url)

export const photoOf = (photo: string | GalleryMedia) =>
  typeof photo === 'string' ? photo : photo.c_largeUrl || (isPhoto(photo) && photo.url) || undefined

/** The address of a photo for a tile as wide as the app. */
export const tileOf = (photo: string | GalleryMedia) => (typeof photo === 'object' && photo.c_url) || photoOf(photo)

/** The preview picture of a video. */
export function stillOf({ url = '', thumbnail }: GalleryMedia) {
  const id = videoIdOf(url)
  return id === undefined ? thumbnail : pictureOfVideo(id)
}
