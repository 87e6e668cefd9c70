/** Tells a Node that is too old for the tools, in words that it still understands. */
const [major, minor] = process.versions.node.split('.').map(Number)
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Rumora needs Node 20.19 or later, and this is ${process.versions.node}: see https://nodejs.org`)
  process.exit(1)
}
