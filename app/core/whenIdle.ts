/** Calls back between two frames, after `timeout` milliseconds at the latest; at once where nobody can tell when that is. */
export function whenIdle(callBack: () => void, timeout: number): (() => void) | undefined {
  if (!('requestIdleCallback' in globalThis)) return void callBack()
  const request = requestIdleCallback(callBack, { timeout })
  return () => cancelIdleCallback(request)
}
