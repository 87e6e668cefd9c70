import { spawn } from 'node:child_process'

/** Commands that only read files, so they can run in parallel. */
const tools = [
  'tsc',
  'tsc -p tsconfig.android.json',
  'tsc -p tsconfig.ios.json',
  'eslint --max-warnings 0',
  'prettier --check .',
  'depcruise app sandbox',
  'knip',
  'knip --production',
  'node scripts/checkPictures.mjs',
]

const run = tool =>
  new Promise(resolve => {
    const child = spawn(tool, { shell: true })
    let output = ''
    const keep = data => (output += data)
    child.stdout.on('data', keep)
    child.stderr.on('data', keep)
    child.on('close', code => {
      console.log(code === 0 ? `ok: ${tool}` : `\nfailed: ${tool}\n${output}`)
      resolve(code === 0)
    })
  })

const results = await Promise.all(tools.map(run))
process.exit(results.every(Boolean) ? 0 : 1)
