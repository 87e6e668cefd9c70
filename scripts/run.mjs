import './checkNode.mjs'

/** `node scripts/run.mjs start`: a task of package.json. */
const [, , task, ...options] = process.argv
process.argv.splice(2, Infinity, ...options)
import(`./${task}.mjs`)
