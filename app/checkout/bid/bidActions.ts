import { ask, isLost, pathTo, SESSION_OVER, writeThenLook } from '@/core/http/ask'
import { LatestRun } from '@/core/http/latestRun'
import { readList, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { getPlans } from '@/property/selectors'
import type { Bid } from '@/stays/shared/bid'

import { addOnLoad } from '../loads'
import type { AddOnItem, Discount } from '../types'
import { setDiscount, setBid } from '../updates'

const readings = new LatestRun()

/**
 * Loads a bid. `data` is undefined if the bid does not exist. Fails if there is no response or the session has expired.
 */
export const readBid =
  (bidGenId: string, detail = false): AppThunk<Promise<Result<Bid | undefined>>> =>
  async dispatch => {
    const query = { bidGenId, detail }
    const result = await dispatch(ask<Bid | undefined>('guest', 'bids/getForBookNow', query, { canLackStatus: true }))
    if (isLost(result)) return { ...result, reason: i18n.t('alert.errorOccurred.checkConnection') }
    // With an expired session, it is unknown whether the bid exists.
    if (result.status === 'failed' && result.errorCode === SESSION_OVER) return result
    return { status: 'success', data: result.status === 'success' && result.data?._id ? result.data : undefined }
  }

/** Loads a bid, and stores it as the one that is being paid. */
export const requestBidForBookNow =
  (bidGenId: string, detail = false): AppThunk<Promise<Result<Bid | undefined>>> =>
  async (dispatch, getState) => {
    const signal = readings.start()
    const userId = getState().userReducer.userData?._id
    const result = await dispatch(readBid(bidGenId, detail))
    const bid = result.status === 'success' ? result.data : undefined
    if (!bid || signal.aborted || getState().userReducer.userData?._id !== userId) return result

    const { bid: stored } = getState().paymentReducer
    const isSame = stored?.genId === bid.genId
    dispatch(setBid({ data: isSame ? { ...stored, ...bid } : bid, bidStatus: bid.auto ? 'approved' : 'wait' }))
    if (!isSame) dispatch(setDiscount(paidDiscount(bid)))
    return result
  }

/** Returns the discount that was applied to the payment of a bid. */
export function paidDiscount({ payment }: Bid): Discount | undefined {
  const coupon = payment?.coupons?.find(({ amount }) => amount > 0)
  if (coupon) return { type: 'coupon', couponId: '', amount: coupon.amount, title: coupon.code }
  const points = payment?.points?.find(({ amount }) => amount > 0)
  if (points) return { type: 'point', ...points, title: i18n.t('checkout.points', { count: points.point }) }
  const promo = payment?.ccPromo?.amount
  return promo ? { isCCPromo: true, ccPromoId: '', amount: promo, title: i18n.t('checkout.cardPromo') } : undefined
}

/** Loads the add-ons that can be booked with the chosen stay. */
export const requestAddOn = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { accommodationData: property, selectedInstallmentTypeIndex } = getState().accommodationReducer
  const plans = getPlans(getState())
  const { checkInDate, checkOutDate, stayDurationType } = getState().searchReducer.search
  const query = {
    hotelId: property?._id,
    genId: property?.genId,
    stayDurationType,
    formattedCheckinDate: checkInDate,
    formattedCheckoutDate: checkOutDate,
    numberOfInstallment: plans.length > 1 ? plans[selectedInstallmentTypeIndex]?.times : undefined,
  }
  await dispatch(
    addOnLoad.run(JSON.stringify(query), async signal => {
      const found = await dispatch(ask<AddOnItem[]>('app', 'items/searchForFront', query, { signal }))
      return withData(readList(found), addOn => ({ addOn }))
    }),
  )
}

/** Replaces the add-ons of the stored bid. */
export const setAddOn =
  (addOnIds: string[]): AppThunk<Promise<Result<null>>> =>
  async (dispatch, getState) => {
    const { bid } = getState().paymentReducer
    const path = pathTo('bids/insertAddOn', bid?._id)
    const result = await dispatch(
      writeThenLook(ask<Bid | undefined>('user', path, { addOnIds }, { method: 'post' }), async dispatch => {
        const reading = await dispatch(readBid(bid?.genId ?? '', true))
        return reading.status === 'success' && hasAddOns(reading.data, addOnIds) ? reading.data : undefined
      }),
    )
    if (result.status === 'failed') return result
    const { bid: stored } = getState().paymentReducer
    if (stored?._id === bid?._id)
      dispatch(setBid({ data: { ...stored, ...result.data }, bidStatus: stored?.bidStatus }))
    return { status: 'success', data: null }
  }

/** Whether a bid has exactly the given add-ons. */
function hasAddOns(bid: Bid | undefined, addOnIds: string[]): boolean {
  const fees = bid?.selectedHotels?.[0]?.additionalFees ?? []
  const ids = fees.flatMap(({ hotelAdditionalItemId: id }) => id ?? [])
  return ids.length === addOnIds.length && addOnIds.every(id => ids.includes(id))
}
