import { Answer } from '../core/route'
import { drawPicture, type PictureRequest } from './draw'

/** Half as fine again as asked for, since phones have dense screens. */
const DENSITY = 1.5 * 72

const photos = new Map<string, Promise<Buffer>>()

/** A photo of a drawing, which a browser decodes without holding up the app. */
export async function photograph(wanted: PictureRequest) {
  const key = JSON.stringify(wanted)
  const photo = photos.get(key) ?? develop(drawPicture(wanted))
  photos.set(key, photo)
  return new Answer(await photo, { 'content-type': 'image/jpeg' })
}

/** The library takes a while to load, and the start shall not wait for it. */
async function develop(drawing: string) {
  const { default: sharp } = await import('sharp')
  return sharp(Buffer.from(drawing), { density: DENSITY }).jpeg().toBuffer()
}
