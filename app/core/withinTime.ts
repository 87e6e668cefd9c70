/** Gives what the work gives, or nothing when it fails or takes more than so many milliseconds; the work goes on. */
export function withinTime<Value>(work: Promise<Value>, limit: number): Promise<Value | undefined> {
  return new Promise(resolve => {
    const timer = setTimeout(() => resolve(undefined), limit)
    const end = (value?: Value) => {
      clearTimeout(timer)
      resolve(value)
    }
    work.then(end, () => end())
  })
}
