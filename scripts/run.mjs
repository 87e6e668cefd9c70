/** `node scripts/run.mjs start`: a task of package.json, on a Node that knows what it is written in. */
const [, , task, ...options] = process.argv
const [major, minor] = process.versions.node.split('.').map(Number)
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Rumora needs Node 20.19 or later, and this is ${process.versions.node}: see https://nodejs.org`)
  process.exit(1)
}
process.argv.splice(2, Infinity, ...options)
await import(`./${task}.mjs`)
