import type { Server } from 'node:http'
import { WebSocketServer, type WebSocket } from 'ws'

import type { User } from '../account/records'
import { endCall, logCall } from './calls'
import { event } from './events'
import { codeIn, mapOf, fields, record, text, InvalidValue, type Schema } from './schema'
import { userOfToken } from './sessions'

const server = new WebSocketServer({ noServer: true })
/** The access token or push token of each connection, and its purpose, such as "chat". */
const tokens = new WeakMap<WebSocket, { token: string; purpose: string | null }>()
const listeners = new Map<string, (message: unknown, user?: string) => void>()

/** Opens the WebSocket `/live`, through which running apps get messages. Other WebSockets belong to Metro. */
export function openLive(http: Server) {
  http.on('upgrade', (request, socket, head) => {
    const { pathname, searchParams } = new URL(`http://localhost${request.url ?? ''}`)
    if (pathname !== '/live') return
    server.handleUpgrade(request, socket, head, client => {
      tokens.set(client, { token: searchParams.get('token') ?? '', purpose: searchParams.get('for') })
      endCall(logCall({ service: 'live', method: 'GET', path: '', query: {}, body: {} }, request.headers), { ms: 0 })
      // Without a listener, an error would stop the whole sandbox.
      client.on('error', () => undefined)
      client.on('message', (data: Buffer) => hear(client, data.toString()))
      const user = userOf(client)
      if (user)
        greetings.forEach(greetingOf => greetingOf(user).forEach(message => client.send(JSON.stringify(message))))
    })
  })
}

export const closeLive = () => server.clients.forEach(client => client.close())

const greetings: ((user: string) => object[])[] = []

/** Adds messages that every app gets when it connects, because it may have missed earlier ones. */
export const greet = (greetingOf: (user: string) => object[]) => void greetings.push(greetingOf)

/** Sends a message to the running apps of one user, or of all users. */
export function tell(message: object, user?: string) {
  for (const client of server.clients) {
    if (user === undefined || userOf(client) === user) client.send(JSON.stringify(message))
  }
}

/** Whether an app of the user is connected for this purpose, such as "chat". */
export const isOnline = (user: string, purpose: string) =>
  [...server.clients].some(
    client => client.readyState === client.OPEN && tokens.get(client)?.purpose === purpose && userOf(client) === user,
  )

/** Handles messages of one type from apps: `listen('call', record({ do: … }), (message, user) => …)`. */
export function listen<Message>(type: string, schema: Schema<Message>, act: (message: Message, user?: string) => void) {
  listeners.set(type, (message, user) => act(schema(message, type), user))
}

function hear(client: WebSocket, data: string) {
  try {
    const { type, ...message } = fields(JSON.parse(data), 'message')
    const listener = listeners.get(text(type, 'type'))
    if (!listener) throw new InvalidValue(`There are no messages of the type ${String(type)}`)
    listener(message, userOf(client))
  } catch (error) {
    client.send(JSON.stringify({ type: 'error', error: (error as Error).message }))
  }
}

/**
 * Returns the user of a connection. The user can change while the connection is open, because apps can register a push
 * token later.
 */
const userOf = (client: WebSocket) => userOfToken(tokens.get(client)?.token ?? '')

event('push', record({ data: mapOf(text), 'user?': codeIn<User>('users') }), ({ data, user }) =>
  tell({ type: 'push', data }, user?.genId),
)
