const PAUSE_TIME = 1000

/** A pause of one second after something has run, in which a second press is ignored. */
export function createPause() {
  let start = -Infinity
  return {
    begin() {
      start = performance.now()
    },
    /** The rest of the pause in milliseconds. */
    left: () => Math.max(0, start + PAUSE_TIME - performance.now()),
  }
}
