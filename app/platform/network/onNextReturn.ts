import { onReachability } from '.'

/** Calls the listener once: as soon as the device is online again after it was offline. */
export function onNextReturn(listener: () => void) {
  let wasOffline = false
  const stop = onReachability(isReachable => {
    if (!isReachable) wasOffline = true
    else if (wasOffline) {
      stop()
      listener()
    }
  })
}
