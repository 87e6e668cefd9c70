/** Waits for work to end, well or badly, but no longer than so many milliseconds; the work goes on. */
export function withinTime(work: Promise<unknown>, limit: number): Promise<void> {
  return new Promise(resolve => {
    const timer = setTimeout(resolve, limit)
    const end = () => {
      clearTimeout(timer)
      resolve()
    }
    work.then(end, end)
  })
}
