import { fit, nameOf, QUALITY } from './size'
import type { GetPhoto } from './types'

export const getPhoto: GetPhoto = async source => {
  const file = await chooseFile(source)
  const picture = file && (await createImageBitmap(file).catch(() => undefined))
  if (!picture) return undefined
  const canvas = Object.assign(document.createElement('canvas'), fit(picture))
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height)
  picture.close()
  const uri = canvas.toDataURL('image/jpeg', QUALITY)
  return { uri, name: nameOf(file.name), type: 'image/jpeg', base64: uri.replace(/^.*,/, '') }
}

function chooseFile(source: 'camera' | 'library'): Promise<File | undefined> {
  const input = document.createElement('input')
  input.type = 'file'
  // Formats that every browser can read. iPhones convert their own photos to one of them.
  input.accept = 'image/jpeg,image/png,image/webp'
  if (source === 'camera') input.capture = 'environment'
  return new Promise(resolve => {
    input.onchange = () => resolve(input.files?.[0])
    input.oncancel = () => resolve(undefined)
    input.click()
  })
}
