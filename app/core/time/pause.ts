const PAUSE_TIME = 1000

/** Creates a pause of one second, during which repeated taps can be ignored. */
export function createPause() {
  let start = -Infinity
  return {
    begin() {
      start = performance.now()
    },
    /** The remaining time of the pause in milliseconds. */
    left: () => Math.max(0, start + PAUSE_TIME - performance.now()),
  }
}
