import { ask, pathTo, writeThenLook } from '@/core/http/ask'
import { readList, requireData, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { getPlans } from '@/property/selectors'
import type { Bid } from '@/stays/shared/bid'

import { addOnLoad } from '../loads'
import { readBid } from '../order/readBid'
import type { AddOnItem } from '../types'
import { setBid } from '../updates'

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
      writeThenLook<Bid>(
        async dispatch => {
          const options = { method: 'post', canLackStatus: true } as const
          return requireData(await dispatch(ask<Bid | undefined>('user', path, { addOnIds }, options)))
        },
        async dispatch => {
          const reading = await dispatch(readBid(bid?.genId ?? '', true))
          return reading.status === 'success' && hasAddOns(reading.data, addOnIds) ? reading.data : undefined
        },
      ),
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
