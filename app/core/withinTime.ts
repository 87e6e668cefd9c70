/**
 * Gives what the work gives, or nothing when it fails or takes more than so many milliseconds. Work that is started with
 * the signal is ended then, so that it takes up no connection; a promise goes on for whoever wants it afterwards.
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
