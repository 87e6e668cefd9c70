import { useEffect, useEffectEvent, useRef } from 'react'

import { DEFAULT_ERROR_MESSAGE, NETWORK } from '@/core/constants'
import { useAppSelector } from '@/core/state/redux'

/** Calls back each time the device is online again after it was offline. */
export function useNetworkReturn(onReturn: () => unknown) {
  const isOnline = useAppSelector(({ appReducer }) => appReducer.network === NETWORK.ONLINE)
  const wasOnline = useRef(isOnline)
  const report = useEffectEvent(onReturn)
  useEffect(() => {
    if (isOnline && !wasOnline.current) void report()
    wasOnline.current = isOnline
  }, [isOnline])
}

/** Tries again each time the device is back online, but only if `reason` says that there was no response. */
export const useRetryOnReturn = (reason: string, onRetry?: (() => unknown) | null) =>
  useNetworkReturn(() => reason === DEFAULT_ERROR_MESSAGE && onRetry?.())
