import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { getPublicCoupon } from '@/property/selectors'

import { requestCoupon } from './actions'

/** Applies the coupon that the prices have counted so far, and says why when it is gone. */
export function useUsedCoupon() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const coupon = useAppSelector(getPublicCoupon)
  const userData = useAppSelector(state => state.userReducer.userData)
  const { offerData: bid, discount } = useAppSelector(state => state.paymentReducer)
  const code = coupon?.isUsed && userData && bid?.discountable ? coupon.code : undefined

  const applyUsed = useEffectEvent(() => {
    if (code && isFocused && !discount) void dispatch(applyCoupon(code))
  })
  useEffect(() => applyUsed(), [code, userData])
}

const applyCoupon =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const result = await dispatch(requestCoupon(code))
    // Another discount, or a later look-up, has taken its place.
    const { isLoading, discount } = getState().paymentReducer
    if (result.status === 'success' || isLoading || discount) return
    const again = () => void dispatch(applyCoupon(code))
    if (result.isLost) DropdownHolder.alert('warn', result.reason, i18n.t('common.tryAgain'), again)
    else DropdownHolder.alert('warn', result.reason)
  }
