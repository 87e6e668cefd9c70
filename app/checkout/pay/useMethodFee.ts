import { useEffect } from 'react'

import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import type { MethodCode } from '@/stays/shared/paymentMethods'

import { setPaymentType } from '../updates'

/** Adds the fee of a payment method to the price while its screen is open, even after the order is loaded again. */
export function useMethodFee(type: MethodCode) {
  const dispatch = useAppDispatch()
  const isMissing = useAppSelector(state => state.paymentReducer.paymentType !== type)
  useEffect(() => {
    if (isMissing) dispatch(setPaymentType(type))
  }, [isMissing, type, dispatch])
  useEffect(() => () => void dispatch(setPaymentType('')), [dispatch])
}
