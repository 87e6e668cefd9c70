import { spawn } from 'node:child_process'
import { once } from 'node:events'

/** Starts a sandbox on a free port and returns its URL. The sandbox stops when this process ends. */
export async function startSandbox() {
  const server = spawn(process.execPath, ['--require', 'tsx/cjs', 'sandbox/start.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  process.on('exit', () => server.kill())
  const [greeting] = (await once(server.stdout, 'data')) as [Buffer]
  return /http\S+/.exec(greeting.toString())?.[0] ?? ''
}
