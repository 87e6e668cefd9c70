import type { FastifyInstance } from 'fastify'

const LOCAL = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/

/** Allows calls from apps on other local ports, such as a development server. */
export function allowOtherOrigins(server: FastifyInstance) {
  server.addHook('onRequest', async ({ method, headers }, reply) => {
    if (!LOCAL.test(headers.origin ?? '')) return
    reply.headers({
      'access-control-allow-origin': headers.origin,
      'access-control-expose-headers': 'keyexpired',
      vary: 'origin',
    })
    if (method !== 'OPTIONS') return
    await reply
      .code(204)
      .headers({
        'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
        'access-control-allow-headers': headers['access-control-request-headers'],
      })
      .send()
  })
}
