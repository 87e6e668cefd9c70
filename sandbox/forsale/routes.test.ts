/** @jest-environment node */
import { envConfig } from '@/core/environment'

import { ask, useSandbox } from '../core/testing'
import { placeCalled } from '../search/records'

useSandbox()

interface Page {
  data: { data: { genId: string; displayPrice: number }[]; next: boolean; filter: { maxPrice: number } }
}

async function search(query: Record<string, string>) {
  const all = { key: envConfig.GOLANG_API_KEY, page: '1', sortBy: '', sortOrder: '', ...query }
  const { body } = await ask('GET', `second/property/get?${new URLSearchParams(all).toString()}`)
  return (body as Page).data
}

test('Jakarta has two pages, Bogor has no homes, and Karawang has homes only on its third page', async () => {
  const inCity = async (city: string, page: string) => {
    const { data, next } = await search({ destinationId: placeCalled(city)._id, page })
    return [data.length, next]
  }
  expect(await inCity('jakarta', '1')).toEqual([20, true])
  expect((await inCity('jakarta', '2'))[1]).toBe(false)
  expect(await inCity('Bogor', '1')).toEqual([0, false])
  expect(await inCity('karawang', '1')).toEqual([0, true])
  expect(await inCity('karawang', '2')).toEqual([0, true])
  expect(await inCity('karawang', '3')).toEqual([4, false])
})

test('A price filter reduces the homes, but not the price range that can be chosen', async () => {
  const all = await search({ furnished: 'furnished' })
  const some = await search({ furnished: 'furnished', sortBy: 'price', sortOrder: '-1', maxPrice: '1000000000' })
  expect(some.data[0]?.displayPrice).toBeLessThanOrEqual(1_000_000_000)
  expect(some.filter).toEqual(all.filter)
})
