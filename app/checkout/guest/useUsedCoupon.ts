import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'
import { getPublicCoupon } from '@/property/selectors'

import { requestCoupon } from '../actions'

/** Applies the coupon that the prices have counted so far, and says why when it is gone. */
export function useUsedCoupon() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const coupon = useAppSelector(getPublicCoupon)
  const { userData, isLoading: isUserLoading } = useAppSelector(state => state.userReducer)
  const isDiscountable = useAppSelector(state => state.paymentReducer.offerData?.discountable)
  const code = coupon?.isUsed && userData && isDiscountable ? coupon.code : undefined
  // Whoever signs in does so on another screen, and the coupon waits until this one is seen again.
  const [seenCode, setSeenCode] = useState(code)
  if (isFocused && seenCode !== code) setSeenCode(code)

  const apply = useEffectEvent(() => {
    if (code && isFocused) void dispatch(applyCoupon(code))
  })
  useEffect(() => apply(), [seenCode, userData, isUserLoading])
}

/** Leaves any other discount alone. */
const applyCoupon =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // It may be for some users only, whose record is on its way.
    if (getState().userReducer.isLoading || getState().paymentReducer.discount) return
    const result = await dispatch(requestCoupon(code))
    // Another discount, or a later look-up, has taken its place.
    const { isLoading, discount } = getState().paymentReducer
    if (result.status === 'success' || isLoading || discount) return
    if (!result.isLost) return DropdownHolder.alert('warn', result.reason)
    return askUser({
      title: code,
      message: i18n.t('paymentPage.coupon.unchecked'),
      buttons: [
        { text: i18n.t('common.Cancel') },
        { text: i18n.t('common.tryAgain'), onPress: () => void dispatch(applyCoupon(code)) },
      ],
    })
  }
