import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { ask, askForBody, isLost, NO_RESPONSE, pathTo } from '@/core/http/ask'
import { LatestRun } from '@/core/http/latestRun'
import type { QueryValue } from '@/core/http/query'
import { readList, type Envelope, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { i18n } from '@/core/texts/i18n'
import { couponCaller } from '@/property/shared/couponCaller'
import type { Coupon } from '@/property/types'

import { getOffer } from '../selectors'
import { loadingPayment, setDiscount, setPayDeposit } from '../updates'

const searches = new LatestRun()

/** The query parameters of coupon requests, which describe the user and the bid. */
function bidCouponQuery(state: RootState) {
  const { offer, guestInfo } = getOffer(state)
  const caller = couponCaller(state)
  return {
    ...caller,
    bidId: offer?.id,
    purchase: offer?.subTotal,
    checkInDate: offer?.formattedCheckinDate,
    checkOutDate: offer?.formattedCheckoutDate,
    name: guestInfo?.guestName ?? caller.name,
    hotelId: offer?.accommodation.hotelId,
  }
}

interface CheckoutCoupon extends Coupon {
  _id: string
  doesntGetPoints?: boolean
  disableCC?: boolean
  cfIncluded?: boolean
  noDeposit?: boolean
}

interface CouponReply extends Envelope<CheckoutCoupon[] | undefined> {
  /** The discount in rupiah. */
  amount?: number
}

/**
 * Applies a coupon to the stored bid. A coupon that was already applied is removed if the backend refuses it. Any other
 * discount stays, even if the guest has chosen it during the request.
 */
export const requestCoupon =
  (typedCode: string, couponId = ''): AppThunk<Promise<Result<null>>> =>
  async (dispatch, getState) => {
    const title = typedCode.trim()
    const path = pathTo('coupons/getByCode', title)
    if (!path) return { status: 'failed', reason: i18n.t('alert.couponNotExists') }

    const signal = searches.start()
    const { bid, discount } = getState().paymentReducer
    const isApplied = discount?.type === 'coupon' && discount.title.toUpperCase() === title.toUpperCase()
    dispatch(loadingPayment())
    const query = { ...bidCouponQuery(getState()), couponId: couponId || undefined }
    const result = await dispatch(askForBody<CouponReply>('app', path, query, { signal, canLackStatus: true }))
    const reply = result.status === 'success' ? result.data : result.refusal

    // The coupon may still be valid, so a missing response does not count as a refusal.
    const reason = result.status === 'failed' ? result.reason : DEFAULT_ERROR_MESSAGE
    const lost = { status: 'failed', reason, errorCode: NO_RESPONSE } as const
    if (signal.aborted) return lost
    const { bid: storedBid, discount: present } = getState().paymentReducer
    const isWanted = storedBid?._id === bid?._id && present === discount
    if (!reply || !isWanted) {
      dispatch(setDiscount(present))
      return lost
    }

    const coupon = Array.isArray(reply.data) ? reply.data[0] : undefined
    if (!coupon?._id) {
      dispatch(setDiscount(isApplied ? undefined : discount))
      return { status: 'failed', reason: reply.reason || i18n.t('alert.couponNotExists') }
    }
    const { _id, doesntGetPoints, disableCC = false, cfIncluded, noDeposit = false } = coupon
    const terms = { doesntGetPoints, disableCC, cfIncluded, noDeposit }
    dispatch(setDiscount({ type: 'coupon', couponId: _id, amount: reply.amount ?? 0, title, ...terms }))
    if (noDeposit) dispatch(setPayDeposit(undefined))
    return { status: 'success', data: null }
  }

export const requestAvailableCoupon = (): AppThunk<Promise<Result<Coupon[]>>> => async (dispatch, getState) =>
  readList(
    await dispatch(ask<Coupon[] | undefined>('app', 'coupons/readyToUseList', bidCouponQuery(getState()))),
    ({ code }) => Boolean(code),
  )

interface CardPromoReply {
  _id?: string
  amount?: number
  note?: string
}

/**
 * Looks for a promotion for a credit card, and returns whether there is one. The promotion is applied unless the guest
 * uses a coupon or points. When the card changes, `signal` is aborted and the response is ignored.
 */
export const checkCCPromo =
  (card: Record<string, QueryValue>, signal: AbortSignal): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { bid } = getState().paymentReducer
    const query = { ...card, bidId: bid?._id }
    const options = { signal, canLackStatus: true }
    const result = await dispatch(ask<CardPromoReply | undefined>('anybody', 'ccPromos', query, options))
    const { bid: storedBid, discount } = getState().paymentReducer
    if (isLost(result) || signal.aborted || storedBid?._id !== bid?._id) return false

    const { _id: ccPromoId = '', amount, note } = (result.status === 'success' && result.data) || {}
    if (amount === undefined) {
      if (discount?.isCCPromo) dispatch(setDiscount())
      return false
    }
    const title = note || i18n.t('checkout.cardPromo')
    if (!discount || discount.isCCPromo) dispatch(setDiscount({ isCCPromo: true, ccPromoId, amount, title }))
    return true
  }
