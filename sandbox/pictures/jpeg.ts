import { Answer } from '../core/route'
import { drawPicture, type PictureRequest } from './draw'

/** Photos have 1.5 times as many pixels a side as asked for, because phones have dense screens. */
const DENSITY = 1.5 * 72

const photos = new Map<string, Promise<Buffer>>()

/** A drawing as a JPEG, which browsers show faster than SVG. */
export async function jpegOf(wanted: PictureRequest) {
  const key = JSON.stringify(wanted)
  const photo = photos.get(key) ?? develop(drawPicture(wanted))
  photos.set(key, photo)
  return new Answer(await photo, { 'content-type': 'image/jpeg' })
}

/** Loads the library with the first photo, so that the sandbox starts quickly. */
async function develop(drawing: string) {
  const { default: sharp } = await import('sharp')
  return sharp(Buffer.from(drawing), { density: DENSITY }).jpeg().toBuffer()
}
