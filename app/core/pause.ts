const LENGTH = 1000

/**
 * The second after something has run, in which a further press is the second half of a double press and means nothing new.
 */
export function createPause() {
  let start = -Infinity
  return {
    begin() {
      start = performance.now()
    },
    /** In milliseconds. */
    left: () => Math.max(0, start + LENGTH - performance.now()),
  }
}
