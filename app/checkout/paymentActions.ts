import { RUMORA_USER_AGENT } from '@/core/constants'
import { ask, askForReply, NO_ANSWER, pathTo, writeThenLook } from '@/core/http/ask'
import { LatestRun } from '@/core/http/latestRun'
import { toQuery, type QueryValue } from '@/core/http/query'
import { withData, type Envelope, type Result } from '@/core/http/result'
import { currentCurrency } from '@/core/state/currency'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import type { Bid } from '@/stays/shared/bid'

import { readBid } from './bid/bidActions'
import { paymentTypesLoad } from './loads'
import { methodsIn, type PaymentGroups } from './methods/paymentGroups'
import { logPurchase } from './purchase'
import { requestMonthlyContractFailure, requestMonthlyContractStart, requestMonthlyContractSuccess } from './updates'

/** Loads the ways to pay a bid. */
export const requestPaymentTypes =
  (params: Record<string, QueryValue>): AppThunk<Promise<void>> =>
  async dispatch => {
    const query = { platforms: RUMORA_USER_AGENT, ...params }
    await dispatch(
      paymentTypesLoad.run(toQuery(params), async signal => {
        const groups = await dispatch(ask<PaymentGroups>('app', 'paymentTypesDelta', query, { signal }))
        return withData(groups, found => ({ paymentTypes: methodsIn(found) }))
      }),
    )
  }

/** What the guest enters about a transfer to one of our accounts. */
export interface TransferConfirmation {
  /** The `_id` of the bid. */
  genId: string
  /** The code of the bank that it comes from, and the id of the one that receives it. */
  bankSource: string
  bank: string
  accountName: string
  accountNumber: string
  amount: string
  /** 1 when the account is to be remembered. */
  saveBT?: 1
}

/** Reports a transfer to the backend. */
export const confirmPayment =
  (bidGenId: string, transfer: TransferConfirmation): AppThunk<Promise<Result<unknown>>> =>
  async (dispatch, getState) => {
    const { _id: userId } = getState().userReducer.userData ?? {}
    const currencyId = currentCurrency(getState()).id
    const path = pathTo('bids/confirmUserManualPayment', transfer.genId)
    const report = ask<Bid | undefined>('user', path, { ...transfer, currencyId }, { method: 'post' })
    const result = await dispatch(
      writeThenLook(report, async dispatch => {
        const reading = await dispatch(readBid(bidGenId, true))
        return reading.status === 'success' && reading.data?.status === 'needConf' ? reading.data : undefined
      }),
    )
    const isSignedIn = getState().userReducer.userData?._id === userId
    if (isSignedIn && result.status === 'success' && result.data) dispatch(countTransfer(result.data))
    if (result.status === 'success' || result.errorCode !== NO_ANSWER) return result
    return { ...result, reason: i18n.t('alert.errorOccurred.checkConnection') }
  }

function countTransfer(bid: Bid) {
  const { amount, coupons = [], points = [] } = bid.payment ?? {}
  const [coupon] = coupons
  const [entry] = points
  const texts = [
    coupon && coupon.amount > 0 && `Rumora coupon (${coupon.code}): ${coupon.amount}`,
    entry && entry.amount > 0 && `Rumora point (${entry.point} points): ${entry.amount}`,
  ]
  return logPurchase(bid, bid.selectedHotels?.[0], amount, texts.find(Boolean) || undefined)
}

const contracts = new LatestRun()

/** The guest in the rental contract. */
export interface ContractGuest {
  guestName: string
  guestAddress: string
  guestID: string
  guestEmail: string
}

/** Requests the rental contract for the stored bid. Returns its address, or nothing after a failure. */
export const requestMonthlyContract =
  (guest: ContractGuest): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const signal = contracts.start()
    dispatch(requestMonthlyContractStart())
    const { offerData: bid } = getState().paymentReducer
    const monthlyContract = await dispatch(writeContract(bid, guest, signal))
    if (signal.aborted) return undefined
    const isWanted = getState().paymentReducer.offerData?._id === bid?._id
    if (!monthlyContract || !isWanted) {
      dispatch(requestMonthlyContractFailure())
      return undefined
    }
    dispatch(requestMonthlyContractSuccess({ monthlyContract }))
    return monthlyContract
  }

const writeContract =
  (bid: Bid | undefined, guest: ContractGuest, signal: AbortSignal): AppThunk<Promise<string | undefined>> =>
  async dispatch => {
    const path = pathTo('bookings/monthlyContractPDF', bid?.orderId)
    if (!path) return undefined
    const named = await dispatch(
      ask('user', pathTo('bids/addGuestInfo', bid?._id), { ...guest }, { method: 'post', signal }),
    )
    if (named.status === 'failed') return undefined
    const contract = await dispatch(askForReply<Envelope<unknown> & { pdf?: string }>('user', path, {}, { signal }))
    return contract.status === 'success' ? contract.data.pdf : undefined
  }
