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
  'node --import tsx scripts/checkPictures.ts',
]

for (const tool of tools) {
  const child = spawn(tool, { shell: true })
  let output = ''
  const keep = (data: Buffer) => (output += data.toString())
  child.stdout.on('data', keep)
  child.stderr.on('data', keep)
  child.on('close', code => {
    console.log(code === 0 ? `ok: ${tool}` : `\nfailed: ${tool}\n${output}`)
    if (code !== 0) process.exitCode = 1
  })
}
