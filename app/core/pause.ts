const PAUSE_TIME = 1000

/** A pause of one second after something has run. A press during the pause is the second half of a double press. */
export function createPause() {
  let start = -Infinity
  return {
    begin() {
      start = performance.now()
    },
    /** In milliseconds. */
    left: () => Math.max(0, start + PAUSE_TIME - performance.now()),
  }
}
