import { ask, explainFailure, pathTo, writeThenLook } from '@/core/http/ask'
import type { Result } from '@/core/http/result'
import { currentCurrency } from '@/core/state/currency'
import type { AppThunk } from '@/core/state/redux'
import type { Bid } from '@/stays/shared/bid'
import { cleanBid } from '@/stays/shared/cleanBid'

import { readBid } from '../../order/readBid'
import { logPurchase } from '../../purchase'

/** The details of a manual transfer, which the guest enters. */
export interface TransferConfirmation {
  /** The `_id` of the bid. */
  genId: string
  /** The code of the bank from which the guest sends the money. */
  bankSource: string
  /** The id of Rumora's account that receives the money. */
  bank: string
  accountName: string
  accountNumber: string
  amount: string
  /** 1 if the guest's account should be saved. */
  saveBT?: 1
}

/** Tells the backend that the guest has made a manual transfer. */
export const confirmPayment =
  (bidGenId: string, transfer: TransferConfirmation): AppThunk<Promise<Result<unknown>>> =>
  async (dispatch, getState) => {
    const { _id: userId } = getState().userReducer.userData ?? {}
    const currencyId = currentCurrency(getState()).id
    const path = pathTo('bids/confirmUserManualPayment', transfer.genId)
    const confirmation = ask<Bid | undefined>('user', path, { ...transfer, currencyId }, { method: 'post' })
    const result = await dispatch(
      writeThenLook(confirmation, async dispatch => {
        const reading = await dispatch(readBid(bidGenId, true))
        return reading.status === 'success' && reading.data?.status === 'needConf' ? reading.data : undefined
      }),
    )
    const isSignedIn = getState().userReducer.userData?._id === userId
    if (isSignedIn && result.status === 'success' && result.data) dispatch(trackTransfer(cleanBid(result.data)))
    return explainFailure(result)
  }

function trackTransfer(bid: Bid) {
  const { amount, coupons = [], points = [] } = bid.payment ?? {}
  const [coupon] = coupons
  const [entry] = points
  const texts = [
    coupon && coupon.amount > 0 && `Rumora coupon (${coupon.code}): ${coupon.amount}`,
    entry && entry.amount > 0 && `Rumora point (${entry.point} points): ${entry.amount}`,
  ]
  return logPurchase(bid, bid.selectedHotels?.[0], amount, texts.find(Boolean) || undefined)
}
