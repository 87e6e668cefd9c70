import { pictureOfVideo, videoIdOf } from '@/core/videoService'

/** A photo or a video, as it arrives. */
export interface GalleryMedia {
  type?: string
  c_largeUrl?: string
  /** Where a video lies, and a photo that a guest has taken. */
  url?: string
  thumbnail?: string
  imageDescription?: string
}

export interface GallerySection {
  title: string
  media: GalleryMedia[]
}

/** Some photos have a type of their own, but nothing that could be played. */
export const isPhoto = ({ type, c_largeUrl, url }: GalleryMedia) => type === 'photo' || Boolean(c_largeUrl && !url)

export const photoOf = (photo: string | GalleryMedia) =>
  typeof photo === 'string' ? photo : photo.c_largeUrl || (isPhoto(photo) && photo.url) || undefined

/** The picture that stands for a video until it plays. */
export function stillOf({ url = '', thumbnail }: GalleryMedia) {
  const id = videoIdOf(url)
  return id === undefined ? thumbnail : pictureOfVideo(id)
}
