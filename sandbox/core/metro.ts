import type { FastifyInstance } from 'fastify'

const WAITING = '<meta charset="utf-8"><meta http-equiv="refresh" content="1">Metro is starting …'

/** Forwards requests to Metro, as well as the WebSockets with which Metro reloads the app. */
export async function forwardToMetro(server: FastifyInstance, metro: string) {
  const { default: httpProxy } = await import('@fastify/http-proxy')
  await server.register(httpProxy, {
    upstream: metro,
    replyOptions: { onError: reply => void reply.code(503).type('text/html').send(WAITING) },
  })
  for (const socket of ['/hot', '/message']) {
    await server.register(httpProxy, { upstream: metro + socket, prefix: socket, websocket: true })
  }
}
