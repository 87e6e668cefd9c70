import { Answer } from '../core/route'
import { drawPicture, type PictureRequest } from './draw'

/** The resolution of photos, in dots per inch. It is 1.5 times the usual 72, so that photos are sharp on phones. */
const DENSITY = 1.5 * 72

const photos = new Map<string, Promise<Buffer>>()

/** Returns a drawing as a JPEG, which browsers show faster than SVG. */
export async function jpegOf(wanted: PictureRequest) {
  const key = JSON.stringify(wanted)
  const photo = photos.get(key) ?? toJpeg(drawPicture(wanted))
  photos.set(key, photo)
  return new Answer(await photo, { 'content-type': 'image/jpeg' })
}

/**
 * Converts SVG text to a JPEG. The image library is only loaded when it is needed, so that the sandbox starts quickly.
 */
async function toJpeg(drawing: string) {
  const { default: sharp } = await import('sharp')
  return sharp(Buffer.from(drawing), { density: DENSITY }).jpeg().toBuffer()
}
