/** Longer patterns are cut to this number of characters. */
const MAX_PATTERN_LENGTH = 32

/**
 * Finds the part of `text` that is most similar to `pattern`. Returns the number of typing errors in it, and where it
 * ends. Both texts have to be in lower case.
 */
export function bestMatch(pattern: string, text: string): { errors: number; end: number } {
  const exact = text.indexOf(pattern)
  if (exact >= 0) return { errors: 0, end: exact + pattern.length }

  const wanted = pattern.slice(0, MAX_PATTERN_LENGTH)
  // For each prefix of the pattern, the fewest errors in a match that ends at the current character of the text.
  let column = Array.from({ length: wanted.length + 1 }, (_, row) => row)
  let best = { errors: wanted.length, end: 0 }
  for (let end = 1; end <= text.length; end++) {
    const next = [0]
    for (let row = 1; row <= wanted.length; row++) {
      const replaced = (column[row - 1] ?? 0) + Number(wanted[row - 1] !== text[end - 1])
      next.push(Math.min(replaced, (column[row] ?? 0) + 1, (next[row - 1] ?? 0) + 1))
    }
    column = next
    const errors = column[wanted.length] ?? 0
    if (errors < best.errors) best = { errors, end }
  }
  return best
}
