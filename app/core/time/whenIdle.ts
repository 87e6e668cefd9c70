/**
 * Calls back in an idle moment, or after `timeout` milliseconds at the latest. Browsers without idle moments call back
 * at once.
 */
export function whenIdle(callBack: () => void, timeout: number): (() => void) | undefined {
  if (!('requestIdleCallback' in globalThis)) return void callBack()
  const request = requestIdleCallback(callBack, { timeout })
  return () => cancelIdleCallback(request)
}
