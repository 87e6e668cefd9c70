import { ask, askForBody, pathTo } from '@/core/http/ask'
import { LatestRun } from '@/core/http/latestRun'
import type { Envelope } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import type { Bid } from '@/stays/shared/bid'

import { requestMonthlyContractFailure, requestMonthlyContractStart, requestMonthlyContractSuccess } from '../updates'

const contracts = new LatestRun()

/** The details of the guest for the rental contract. */
export interface ContractGuest {
  guestName: string
  guestAddress: string
  guestID: string
  guestEmail: string
}

/** Requests the rental contract for the stored bid. Returns its URL, or undefined after a failure. */
export const requestMonthlyContract =
  (guest: ContractGuest): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const signal = contracts.start()
    dispatch(requestMonthlyContractStart())
    const { bid } = getState().paymentReducer
    const monthlyContract = await dispatch(createContract(bid, guest, signal))
    if (signal.aborted) return undefined
    const isWanted = getState().paymentReducer.bid?._id === bid?._id
    if (!monthlyContract || !isWanted) {
      dispatch(requestMonthlyContractFailure())
      return undefined
    }
    dispatch(requestMonthlyContractSuccess({ monthlyContract }))
    return monthlyContract
  }

const createContract =
  (bid: Bid | undefined, guest: ContractGuest, signal: AbortSignal): AppThunk<Promise<string | undefined>> =>
  async dispatch => {
    const path = pathTo('bookings/monthlyContractPDF', bid?.orderId)
    if (!path) return undefined
    const guestSaved = await dispatch(
      ask('user', pathTo('bids/addGuestInfo', bid?._id), { ...guest }, { method: 'post', signal }),
    )
    if (guestSaved.status === 'failed') return undefined
    const contract = await dispatch(askForBody<Envelope<unknown> & { pdf?: string }>('user', path, {}, { signal }))
    return contract.status === 'success' ? contract.data.pdf : undefined
  }
