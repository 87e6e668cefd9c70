import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { isLost } from '@/core/http/ask'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'
import { renewCoupon } from '@/property/actions'
import { getPublicCoupon } from '@/property/selectors'

import { requestCoupon } from '../methods/discountActions'
import type { Discount } from '../types'

/**
 * Applies the coupon that is already part of the unit's price, or shows why the coupon is no longer valid. After a
 * sign-in, the coupon is checked again, because some coupons are only for certain users.
 */
export function useUnitCoupon() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const coupon = useAppSelector(getPublicCoupon)
  const { userData, isLoading: isUserLoading } = useAppSelector(state => state.userReducer)
  const isDiscountable = useAppSelector(state => state.paymentReducer.bid?.discountable)
  const wanted = { code: coupon?.isUsed && isDiscountable ? coupon.code : undefined, userId: userData?._id }
  // The guest signs in on another screen, so the coupon is only checked once the guest form is visible again.
  const [{ code, userId, former }, setSeen] = useState<Partial<typeof wanted> & { former?: string }>({})
  const isNew = code !== wanted.code || userId !== wanted.userId
  if (isNew && isFocused && !isUserLoading) setSeen({ ...wanted, former: code })

  // New guests have a coupon of their own, which the page of the unit could not know before they signed in.
  const [firstUserId] = useState(wanted.userId)
  const isNewGuest = userId !== undefined && userId !== firstUserId && userData?.haveBooked === false
  useEffect(() => {
    if (isNewGuest) void dispatch(renewCoupon())
  }, [dispatch, isNewGuest])

  useEffect(() => {
    if (code) void dispatch(applyCoupon(code, former))
  }, [dispatch, code, former, userId])
}

/** Applies the coupon in place of the former one, unless the guest has chosen another discount. */
const applyCoupon =
  (code: string, former = code): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const ownCodes = [code, former].map(known => known.toUpperCase())
    const isOther = ({ type, title }: Discount) => type !== 'coupon' || !ownCodes.includes(title.toUpperCase())
    const { discount: present } = getState().paymentReducer
    if (present && isOther(present)) return
    const result = await dispatch(requestCoupon(code))
    const { isLoading, discount } = getState().paymentReducer
    // No message is needed if the guest has chosen another discount, or if the coupon is being requested again.
    if (result.status === 'success' || isLoading || discount) return
    if (!isLost(result)) return DropdownHolder.alert('warn', result.reason)
    return askUser({
      title: code,
      message: i18n.t('paymentPage.coupon.unchecked'),
      buttons: [
        { text: i18n.t('common.Cancel') },
        { text: i18n.t('common.tryAgain'), onPress: () => void dispatch(applyCoupon(code, former)) },
      ],
    })
  }
