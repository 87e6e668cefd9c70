/** @jest-environment node */
import { request, type RequestOptions } from 'node:http'

import { DAY, MINUTE } from './clock'
import { route } from './route'
import { anything } from './schema'
import { ask, openPort, useSandbox } from './testing'

let visits = 0
route('POST', 'api', 'visit/:place', { '...': anything }, () => ({ status: 'success', visits: ++visits }))
useSandbox()

beforeEach(async () => {
  await control('POST', 'reset', { at: '2027-03-03T10:00', running: false })
  visits = 0
})

const control = (method: string, path: string, body?: object) => ask(method, `__sandbox/${path}`, body)
const visit = (place = 'home', body = {}) => ask('POST', `api/visit/${place}`, body)

test.each([
  ['POST', 'reset', { at: 'tomorrow' }],
  ['POST', 'reset', { at: 1e18 }],
  ['PUT', 'clock', {}],
  ['PUT', 'clock', { at: 0, advance: 1 }],
  ['PATCH', 'settings', { currEnv: 'TEST' }],
  ['PATCH', 'settings', { pendingReads: { dana: '1' } }],
  ['PATCH', 'settings', { colour: 'red' }],
  ['POST', 'faults', { service: 'api' }],
  ['POST', 'faults', { status: 99 }],
  ['POST', 'faults', { answer: 'later' }],
  ['POST', 'faults', { paths: 'visit/*', status: 500 }],
  ['PATCH', 'records/properties/KEN12A', [1]],
  ['POST', 'events', { type: 'earthquake' }],
  ['POST', 'events', { type: 'session.expire', user: 'nobody' }],
  ['GET', 'calls?after=soon', undefined],
])('%s %s refuses %j', async (method, path, body) => {
  const { status, body: reply } = await control(method, path, body)
  expect(status).toBe(400)
  expect(reply).toHaveProperty('error')
})

test('A reset makes the same world again', async () => {
  const record = 'records/properties/KEN12A'
  const { body: before } = await control('GET', record)
  expect(await control('PATCH', record, { name: 'Changed' })).toMatchObject({ body: { name: 'Changed' } })
  await control('PUT', 'clock', { advance: 5 * DAY })
  await control('POST', 'reset', { at: '2027-03-03T10:00' })
  expect((await control('GET', record)).body).toEqual(before)
})

test('The clock can be stopped, moved and started', async () => {
  expect((await control('GET', 'clock')).body).toEqual({ now: 1804042800000, text: '2027-03-03T10:00', running: false })
  expect((await control('PUT', 'clock', { advance: MINUTE })).body).toMatchObject({ text: '2027-03-03T10:01' })
  expect((await control('PUT', 'clock', { at: 0, running: true })).body).toMatchObject({ running: true })
})

const real = { status: 'success', visits: 1 }

test.each([
  [{ delay: 5 }, { body: real }, 1],
  [{ status: 500 }, { status: 500, body: '<h1>500</h1>' }, 0],
  [{ status: 404, patch: { more: 1 } }, { status: 404, body: { ...real, more: 1 } }, 1],
  [{ refuse: 'Full' }, { status: 200, body: { status: 'failed', reason: 'Full' } }, 0],
  [{ refuse: { reason: 'Late', errorCode: 'expiredOTP' } }, { body: { reason: 'Late', errorCode: 'expiredOTP' } }, 0],
  [{ refuse: 'Lost', apply: true }, { body: { reason: 'Lost' } }, 1],
  [{ reply: null }, { body: null }, 0],
  [{ reply: 'no JSON' }, { body: 'no JSON' }, 0],
])('The fault %j applies once', async (fault, outcome, effect) => {
  await control('POST', 'faults', { ...fault, service: 'api', path: ['other', 'visit/*'], times: 1 })
  expect(await visit()).toMatchObject(outcome)
  expect(visits).toBe(effect)
  expect(await visit()).toMatchObject({ status: 200, body: { status: 'success', visits: effect + 1 } })
})

test('A fault applies to matching calls after those that it skips, until it is removed', async () => {
  const { body } = await control('POST', 'faults', { match: { room: 2 }, skip: 1, headers: { keyexpired: '1' } })
  const isExpired = async (fields: object) => 'keyexpired' in (await visit('home', fields)).headers
  expect(await isExpired({ room: '2' })).toBe(false)
  expect(await isExpired({ room: '1' })).toBe(false)
  expect(await isExpired({ room: '2' })).toBe(true)
  expect(await control('DELETE', `faults/${(body as { id: number }).id}`)).toMatchObject({ status: 200, body: [] })
  expect(await isExpired({ room: '2' })).toBe(false)
})

test('A fault can leave a call without a response or close its connection', async () => {
  const address = await openPort()
  const outcome = (options: RequestOptions) =>
    new Promise(resolve => {
      const call = request(`${address}/api/visit/home`, { method: 'POST', ...options }, () => resolve('answered'))
      call.on('error', ({ name }) => resolve(name)).end()
    })
  await control('POST', 'faults', { answer: 'drop', times: 1 })
  expect(await outcome({})).toBe('Error')
  await control('POST', 'faults', { answer: 'never', apply: true, times: 1 })
  expect(await outcome({ signal: AbortSignal.timeout(100) })).toBe('AbortError')
  expect(visits).toBe(1)
  expect(await outcome({})).toBe('answered')
  const { body } = await control('GET', 'calls/wait?service=api&count=3')
  expect(body).toMatchObject({ calls: [{ aborted: true }, { aborted: true }, { status: 200 }] })
})

test('The log names the owner of a key and hides secrets', async () => {
  const body = {
    password: 'rahasia123',
    otp: '123456',
    email: 'ayu@example.com',
    card_data: { account_number: '4811111111111114', cvn: '123' },
    tokens: ['abc', 'def'],
  }
  await ask('POST', 'api/visit/home?key=0123456789abcdef0123456789abcdef', body)
  const { body: log } = await control('GET', 'calls?path=visit/*')
  expect(log).toMatchObject({
    calls: [
      {
        method: 'POST',
        path: 'visit/home',
        query: { key: 'app' },
        body: {
          password: '***',
          otp: '***',
          email: 'ayu@example.com',
          card_data: { account_number: '***1114', cvn: '***' },
          tokens: ['***', '***'],
        },
        status: 200,
      },
    ],
  })
})

test('Waiting for calls ends with the last one, or at the timeout', async () => {
  const waiting = control('GET', 'calls/wait?path=visit/late')
  await visit('late')
  expect(await waiting).toMatchObject({ status: 200, body: { calls: [{ path: 'visit/late' }] } })
  expect(await control('GET', 'calls/wait?path=visit/late&count=2&timeout=20')).toMatchObject({ status: 408 })
})

test.each([
  ['http://localhost:8081', 'http://localhost:8081'],
  ['https://elsewhere.example', undefined],
])('An app from %s may call the sandbox if it is local', async (origin, allowed) => {
  const question = { origin, 'access-control-request-headers': 'ip-address' }
  const { headers } = await ask('OPTIONS', 'api/visit/home', undefined, question)
  expect(headers['access-control-allow-origin']).toBe(allowed)
  expect(headers['access-control-allow-headers']).toBe(allowed && 'ip-address')
})
