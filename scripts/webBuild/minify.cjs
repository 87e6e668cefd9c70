const minify = require('metro-minify-terser')

const LETTERS = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ'

/** Returns "a" for 0, "b" for 1, and so on. After "Z" comes "aa". */
const nameAt = index =>
  (index < LETTERS.length ? '' : nameAt(Math.floor(index / LETTERS.length) - 1)) + LETTERS[index % LETTERS.length]

/**
 * Minifies a module like Metro, but gives out short names in the same order in every module. Metro prefers the letters
 * that are frequent in each module, and keeps some names (`reserved`). The same code then looks different in every
 * module, and compresses less well.
 */
module.exports = options =>
  minify({
    ...options,
    reserved: [],
    config: { ...options.config, mangle: { ...options.config.mangle, nth_identifier: { get: nameAt } } },
  })
