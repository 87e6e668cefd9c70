/** @jest-environment node */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { WebSocket } from 'ws'

import { buildWorld, collection } from './collection'
import { runEvent } from './events'
import { closeLive, listen, openLive, tell } from './live'
import { record, text } from './schema'
import { accessToken, addPushToken, startSession } from './sessions'

const http = createServer()

beforeAll(async () => {
  collection('users', () => [{ genId: 'ayu' }, { genId: 'budi' }])
  buildWorld()
  openLive(http)
  await once(http.listen(0), 'listening')
})
afterAll(() => http.close())

/** Connects an app. `end` waits for a message of the type "end", and resolves to all messages before it. */
async function openApp(token: string) {
  const { port } = http.address() as AddressInfo
  const socket = new WebSocket(`ws://localhost:${port}/live?token=${token}`)
  const heard: unknown[] = []
  const end = new Promise(resolve =>
    socket.on('message', (data: Buffer) => {
      const message = JSON.parse(data.toString()) as { type: string }
      if (message.type === 'end') resolve(heard)
      else heard.push(message)
    }),
  )
  await once(socket, 'open')
  return { socket, end }
}

test('A push message reaches all apps, or those of one user by access token or push token', async () => {
  const apps = await Promise.all([accessToken('ayu'), 'sandbox-1', accessToken('budi'), ''].map(openApp))
  addPushToken(startSession('ayu').key, 'sandbox-1')
  runEvent({ type: 'push', user: 'ayu', data: { message: 'Hi' } })
  runEvent({ type: 'push', data: { message: 'All' } })
  tell({ type: 'end' })
  const [hi, all] = ['Hi', 'All'].map(message => ({ type: 'push', data: { message } }))
  expect(await Promise.all(apps.map(({ end }) => end))).toEqual([[hi, all], [hi, all], [all], [all]])

  closeLive()
  await Promise.all(apps.map(({ socket }) => once(socket, 'close')))
})

test('A listener gets messages with their user, and invalid messages are refused', async () => {
  listen('call', record({ do: text }), (message, user) => tell({ type: 'call', ...message, user }))
  const { socket, end } = await openApp(accessToken('budi'))
  for (const message of ['{"type":"call","do":"dial"}', '{"type":"call"}', '{"type":"song"}', 'no JSON']) {
    socket.send(message)
    await once(socket, 'message')
  }
  tell({ type: 'end' })
  const error = expect.objectContaining({ type: 'error' }) as unknown
  expect(await end).toEqual([{ type: 'call', do: 'dial', user: 'budi' }, error, error, error])
  socket.close()
})
