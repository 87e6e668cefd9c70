/** @jest-environment node */
import { ask, useSandbox } from '../core/testing'
import { keepUpload } from './uploads'

useSandbox()

test.each([
  ['bytes=0-3', 206, 'bytes 0-3/8', 'abcd'],
  ['bytes=5-', 206, 'bytes 5-7/8', 'fgh'],
  ['bytes=-2', 206, 'bytes 6-7/8', 'gh'],
  ['bytes=6-99', 206, 'bytes 6-7/8', 'gh'],
  ['bytes=8-', 416, 'bytes */8', ''],
  ['', 200, undefined, 'abcdefgh'],
])('An uploaded file can be downloaded in the range "%s"', async (range, status, contentRange, body) => {
  const address = keepUpload('', Buffer.from('abcdefgh').toString('base64'), 'text/plain')
  const reply = await ask('GET', address.slice(1), undefined, { range })
  expect(reply).toMatchObject({ status, body })
  expect(reply.headers['content-range']).toBe(contentRange)
})

test('A contract is in the language of the guest, and a video can be loaded', async () => {
  const contract = async () => (await ask('GET', 'files/contract-820006.pdf')).body
  await ask('GET', 'environment.js', undefined, { 'accept-language': 'id-ID' })
  expect(await contract()).toContain('Perjanjian Sewa')
  expect(await contract()).toContain('Budi Santoso')
  await ask('GET', 'environment.js', undefined, { 'accept-language': 'id-ID', cookie: 'theme=1; language=en' })
  expect(await contract()).not.toContain('Perjanjian Sewa')
  expect(await ask('GET', 'files/films/guest.mp4')).toMatchObject({ status: 200 })
  expect(await ask('GET', 'files/contract-1.pdf')).toMatchObject({ status: 404 })
})
