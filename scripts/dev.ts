import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { createServer, type AddressInfo } from 'node:net'

async function main() {
  const metroPort = await freePort()
  process.env.METRO = `http://localhost:${metroPort}`

  // Metro serves the app with hot reload. The sandbox proxies it, so that the app and the backends share one origin.
  const metro = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--port', String(metroPort)], {
    stdio: 'inherit',
  })
  metro.on('exit', code => process.exit(code ?? 0))
  process.on('exit', () => metro.kill())
  process.on('SIGTERM', () => process.exit())

  await import('../sandbox/start')
}

async function freePort() {
  const probe = createServer().listen(0)
  await once(probe, 'listening')
  const { port } = probe.address() as AddressInfo
  probe.close()
  return port
}

void main()
