import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import { Missing } from '../core/collection'
import { Answer } from '../core/route'

const folder = join(__dirname, 'films')
const types = { '.mp4': 'video/mp4', '.jpg': 'image/jpeg' }

/** Reads a video or its cover image from the folder `films`, such as "guest.mp4" or "guest.jpg". */
export function film(name: string) {
  const type = types[name.slice(-4) as keyof typeof types]
  if (!type || !readdirSync(folder).includes(name)) throw new Missing(`film ${name}`)
  return new Answer(readFileSync(join(folder, name)), { 'content-type': type })
}
