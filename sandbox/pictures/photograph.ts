import { Answer, refusal } from '../core/route'
import { drawPicture, type PictureRequest } from './draw'

/** Half as fine again as asked for, since phones have dense screens. */
const DENSITY = 1.5 * 72

const MAX_SIZE = 2000

/** Larger ones would hold the sandbox up. */
export const canBeDrawn = (width: number, height: number) =>
  Math.min(width, height) > 0 && Math.max(width, height) <= MAX_SIZE

export const noPicture = () => new Answer(refusal('There is no such picture'), {}, 404)

const photos = new Map<string, Promise<Buffer>>()

/** A photo of a drawing, which a browser decodes without holding up the app. */
export async function photograph(wanted: PictureRequest) {
  if (!canBeDrawn(wanted.width, wanted.height)) return noPicture()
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
