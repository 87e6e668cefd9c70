import { useEffect } from 'react'

import { useAppDispatch, useAppSelector } from '@/core/state/redux'

import { setPaymentType } from '../actions'

/** Keeps the fee of a way to pay in the price while its page is open, also when the order is read again. */
export function useMethodFee(type: string) {
  const dispatch = useAppDispatch()
  const isMissing = useAppSelector(state => state.paymentReducer.paymentType !== type)
  useEffect(() => {
    if (isMissing) dispatch(setPaymentType(type))
  }, [isMissing, type, dispatch])
  useEffect(() => () => void dispatch(setPaymentType('')), [dispatch])
}
