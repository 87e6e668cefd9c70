import type { FastifyInstance } from 'fastify'

import { createServer } from './server'

let server: FastifyInstance

/** Starts a sandbox for all tests in a file, including any routes that the file defines. */
export const useSandbox = () => {
  beforeAll(async () => (server = await createServer()))
  afterAll(() => server.close())
}

export async function ask(method: string, path: string, body?: object, headers?: Record<string, string>) {
  const reply = await server.inject({ method: method as 'GET', url: `/${path}`, body, headers })
  const isJson = String(reply.headers['content-type']).includes('json')
  return { status: reply.statusCode, headers: reply.headers, body: isJson ? reply.json<unknown>() : reply.body }
}

/** Opens a port for tests that need real connections, and returns its URL. */
export const openPort = () => server.listen({ port: 0, host: '127.0.0.1' })

/** Redirects `fetch` to the sandbox, so that tests can run the app's own actions. */
export function connectApp() {
  globalThis.fetch = async (input, init) => {
    const { pathname, search } = new URL(input as string)
    const body = typeof init?.body === 'string' ? (JSON.parse(init.body) as object) : undefined
    const reply = await ask(init?.method ?? 'GET', `${pathname.slice(1)}${search}`, body)
    return new Response(JSON.stringify(reply.body), { status: reply.status })
  }
}
