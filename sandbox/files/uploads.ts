import { collection } from '../core/collection'
import { idOf } from '../core/id'

interface Upload {
  code: string
  type: string
  content: Buffer
}

export const uploads = collection<Upload>('uploads', () => [])

/** Stores an uploaded file and returns its URL. */
export function keepUpload(origin: string, base64: string, type = 'image/jpeg') {
  const code = idOf('uploads', base64)
  if (!uploads.some(upload => upload.code === code))
    uploads.push({ code, type, content: Buffer.from(base64, 'base64') })
  return `${origin}/files/uploads/${code}`
}
