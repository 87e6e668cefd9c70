import { readGallery } from './homeCard'
import type { PropertyRecord } from './types'

const photo = (name: string, _id?: string) => ({ _id, c_url: `${name}.jpg` })

test.each([
  ['the profile picture first and only once', photo('b', '2'), [photo('a', '1'), photo('b', '2')], ['b.jpg', 'a.jpg']],
  ['photos without ids', undefined, [photo('a'), photo('b')], ['a.jpg', 'b.jpg']],
  ['no photo without a URL', undefined, [{ _id: '1' }, photo('b', '2')], ['b.jpg']],
])('a card shows %s', (_, profilePicture, images, urls) => {
  expect(readGallery({ profilePicture, images } as PropertyRecord)).toEqual(urls)
})
