/**
 * Returns the result of the work, or nothing when it fails or takes longer than `limit` milliseconds. A function gets a
 * signal that then cancels its work.
 */
export function withinTime<Value>(
  work: Promise<Value> | ((signal: AbortSignal) => Promise<Value>),
  limit: number,
): Promise<Value | undefined> {
  return new Promise(resolve => {
    const ending = new AbortController()
    const timer = setTimeout(() => {
      resolve(undefined)
      ending.abort()
    }, limit)
    const end = (value?: Value) => {
      clearTimeout(timer)
      resolve(value)
    }
    const begun = typeof work === 'function' ? work(ending.signal) : work
    begun.then(end, () => end())
  })
}
