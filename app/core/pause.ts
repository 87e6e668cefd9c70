const LENGTH = 1000

/**
 * The second after something has run, in which a further press is the second half of a double press and means nothing new.
 */
export function createPause() {
  let start = -Infinity
  return {
    begin() {
      start = Date.now()
    },
    /** In milliseconds. A phone's clock may also be set back. */
    left() {
      const past = Math.abs(Date.now() - start)
      return past < LENGTH ? LENGTH - past : 0
    },
  }
}
