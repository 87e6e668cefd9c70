import { useEffect } from 'react'

import { useAppDispatch } from '@/core/state/redux'

import { followLeftPayment } from './followPayment'

/**
 * Keeps "My Bookings" up to date after the guest has left a wallet's screen. The guest may have paid on the wallet's web
 * page without waiting for the payment to arrive.
 */
export function useLeftPayment(bidGenId: string) {
  const dispatch = useAppDispatch()
  useEffect(() => () => void dispatch(followLeftPayment(bidGenId)), [bidGenId, dispatch])
}
