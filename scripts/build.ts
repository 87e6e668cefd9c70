import { spawnSync } from 'node:child_process'
import { existsSync, readdirSync, statSync, writeFileSync, utimesSync } from 'node:fs'
import { join } from 'node:path'

const SOURCES = [
  'app',
  'public',
  'app.config.ts',
  'babel.config.cjs',
  'environment.json',
  'package-lock.json',
  '.env.production',
  'metro.config.cjs',
  'tsconfig.json',
  'scripts/inlineSvgs.cjs',
]

/** Builds the browser app if a source file has changed since the last build. */
export function buildWhenStale() {
  build('the browser app', 'dist', 'npm run build', ['scripts/webBuild'])
}

/**
 * Builds the app for "ios" or "android" if a source file has changed, and returns the path of its bundle. The bundle is
 * plain JavaScript instead of Hermes bytecode, so that Node can run it.
 */
export function buildForPhone(system: 'ios' | 'android') {
  const folder = `phones/built/${system}`
  const command = `npx expo export --platform ${system} --no-bytecode --no-minify --output-dir ${folder}`
  build(`the app for ${system}`, folder, command, ['environment.phones.json'])
  const scripts = `${folder}/_expo/static/js/${system}`
  const [bundle = ''] = readdirSync(scripts).filter(name => name.endsWith('.js'))
  return join(scripts, bundle)
}

function build(name: string, folder: string, command: string, ownSources: string[]) {
  const built = `${folder}/built`
  const sources = [...SOURCES, ...ownSources]
  if (existsSync(built) && sources.every(source => lastChange(source) < statSync(built).mtimeMs)) return
  console.log(`Building ${name}, which takes a minute …`)
  const started = new Date()
  const { status } = spawnSync(command, { stdio: 'inherit', shell: true })
  if (status !== 0) process.exit(1)
  writeFileSync(built, '')
  utimesSync(built, started, started)
}

/** Returns when a file, or anything in a folder, last changed. */
function lastChange(path: string): number {
  const entry = statSync(path)
  const inside = entry.isDirectory() ? readdirSync(path).map(name => lastChange(join(path, name))) : []
  return Math.max(entry.mtimeMs, ...inside)
}
