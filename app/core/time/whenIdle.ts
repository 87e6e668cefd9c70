/**
 * Calls back when the app is idle, or after `timeout` milliseconds at the latest. Browsers without
 * `requestIdleCallback` call back immediately. Returns a function that cancels the callback.
 */
export function whenIdle(callBack: () => void, timeout: number): (() => void) | undefined {
  if (!('requestIdleCallback' in globalThis)) return void callBack()
  const request = requestIdleCallback(callBack, { timeout })
  return () => cancelIdleCallback(request)
}
