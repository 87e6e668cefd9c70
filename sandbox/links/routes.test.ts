/** @jest-environment node */
import environment from '../../environment.json'
import { ask, useSandbox } from '../core/testing'

useSandbox()

const shorten = async (longUrl: string, access_token = environment.BITLY_TOKEN) => {
  const { body } = await ask('GET', `shorten/v3/shorten?${new URLSearchParams({ longUrl, access_token })}`)
  return (body as { data: { url: string } | null }).data?.url
}

test('A short link redirects to the long one', async () => {
  const longUrl = 'http://localhost/rumora/en/property/jakarta/kenanga-12a?nights=2&guest=1'
  const link = new URL((await shorten(longUrl)) ?? '')
  expect(await ask('GET', link.pathname.slice(1))).toMatchObject({ status: 302, headers: { location: longUrl } })
})

test('Only web addresses are shortened, and only with the right token', async () => {
  expect(await shorten('javascript:alert(1)')).toBeUndefined()
  expect(await shorten('http://localhost/', 'guess')).toBeUndefined()
})
