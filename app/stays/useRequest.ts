import { useEffect, useEffectEvent, useState } from 'react'

import type { Result } from '@/core/http/result'
import { useAppSelector } from '@/core/state/redux'

/** Runs `load` when a component mounts, and again whenever the booking on its page has been reloaded. */
export function useLoadWithBooking(load: () => unknown) {
  const booking = useAppSelector(state => state.bookingReducer.bookingDetail)
  const start = useEffectEvent(() => void load())
  useEffect(() => start(), [booking])
}

/**
 * Loads data for a single component, together with the booking on its page or with `reload`. The result is undefined
 * until the first response, and after `reload`.
 */
export function useRequest<Data>(load: () => Promise<Result<Data>>) {
  const [result, setResult] = useState<Result<Data>>()
  useLoadWithBooking(() => load().then(setResult))

  function reload() {
    setResult(undefined)
    void load().then(setResult)
  }
  return { result, reload }
}
