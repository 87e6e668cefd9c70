/**
 * Returns the result of `work`, or undefined when it fails or takes longer than `limit` milliseconds. If `work` is a
 * function, it gets a signal that aborts at the limit.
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
