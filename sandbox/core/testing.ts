import type { FastifyInstance } from 'fastify'

import { createServer } from './server'

let server: FastifyInstance

/** Gives a test file a sandbox of its own, whose routes the file may add to before. */
export const useSandbox = () => {
  beforeAll(async () => (server = await createServer()))
  afterAll(() => server.close())
}

export async function ask(method: string, path: string, body?: object, headers?: Record<string, string>) {
  const reply = await server.inject({ method: method as 'GET', url: `/${path}`, body, headers })
  const isJson = String(reply.headers['content-type']).includes('json')
  return { status: reply.statusCode, headers: reply.headers, body: isJson ? reply.json<unknown>() : reply.body }
}

/** The address of the sandbox, for what needs real connections. */
export const listen = () => server.listen({ port: 0, host: '127.0.0.1' })
