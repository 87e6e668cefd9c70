/** @jest-environment node */
import environment from '../../environment.json'
import { users } from '../account/records'
import { route } from './route'
import { count, date, flag, inText, listOf, number, oneOf } from './schema'
import { accessToken } from './sessions'
import { ask, useSandbox } from './testing'

const ofSearch = { checkin: date, guests: count, 'sort?': oneOf(1, -1), 'ages?': listOf(count), 'near?': number }
route('GET', 'api', 'test/search', ofSearch, ({ query }) => query)
route('POST', 'api', 'test/bids/:id', { price: inText(number), 'isLate?': flag }, ({ params, body }) => [
  params.id,
  body,
])
route('GET', 'chat', 'test', { key: 'chat', 'limit?': count }, ({ user }) => user.genId)
route('POST', 'tokens', 'test', { key: 'tokens', amount: number }, ({ body }) => body)
useSandbox()

test.each([
  ['checkin=20270303&guests=2', { checkin: '20270303', guests: 2 }],
  ['checkin=20270303&guests=2&sort=-1&near=1.5&key=abc&platform=rumoraandroid', { sort: -1, near: 1.5 }],
  ['checkin=20270303&guests=2&ages[0]=5&ages[1]=0&sort=', { ages: [5, 0] }],
])('The strings of a query are converted to their types: %s', async (query, fields) => {
  expect(await ask('GET', `api/test/search?${query}`)).toMatchObject({ status: 200, body: fields })
})

test.each([
  ['guests=2', 'checkin must be a day such as 20270303'],
  ['checkin=20270230&guests=2', 'checkin must be a day such as 20270303'],
  ['checkin=20270303&guests=', 'guests must be a whole number'],
  ['checkin=20270303&guests=two', 'guests must be a whole number'],
  ['checkin=20270303&guests=2&ages[0]=5&ages[1]=x', 'ages[1] must be a whole number'],
  ['checkin=20270303&guests=2&sortt=1', 'query has no field sortt'],
])('An invalid query is refused with the reason: %s', async (query, reason) => {
  expect(await ask('GET', `api/test/search?${query}`)).toMatchObject({ status: 400, body: { reason } })
})

test('A body needs real numbers and booleans, unless its route also accepts strings', async () => {
  const bid = (body: object) => ask('POST', 'api/test/bids/7', body)
  expect(await bid({ price: '500000', isLate: true })).toMatchObject({ body: ['7', { price: 500_000, isLate: true }] })
  expect(await bid({ price: 1, isLate: 'true' })).toMatchObject({ status: 400 })
})

test('Some services check the authorization header, and have error bodies of their own', async () => {
  const chat = (token: string, query = '') =>
    ask('GET', `chat/test${query}`, undefined, { authorization: `Bearer ${token}` })
  const [ayu] = users.map(({ genId }) => genId)
  expect(await chat(accessToken(String(ayu)))).toMatchObject({ status: 200, body: ayu })
  expect(await chat('guess')).toMatchObject({ status: 401, body: { error: 'Wrong token' } })
  expect(await chat(accessToken(String(ayu)), '?limit=x')).toMatchObject({
    status: 400,
    body: { error: 'limit must be a whole number' },
  })

  const authorization = `Basic ${btoa(`${environment.XENDIT_KEY}:`)}`
  expect(await ask('POST', 'tokens/test', { amount: 1 }, { authorization })).toMatchObject({ status: 200 })
  expect(await ask('POST', 'tokens/test', { amount: 1 })).toMatchObject({
    status: 401,
    body: { message: 'Wrong token' },
  })
})

test.each([
  ['GET', 'pay/card/1', 404],
  ['POST', 'second/nothing', 404],
  ['GET', `api/buildings/getCheckinTimeBuilding/unknown?key=${environment.API_KEY}`, 404],
])('%s %s is not found, which is logged', async (method, path, status) => {
  expect(await ask(method, path)).toMatchObject({ status, body: { status: 'failed' } })
  const { body } = await ask('GET', '__sandbox/calls')
  expect((body as { calls: object[] }).calls.at(-1)).toMatchObject({ method, status })
})
