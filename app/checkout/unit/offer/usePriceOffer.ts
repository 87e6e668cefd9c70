import { useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { formatExactPrice } from '@/core/money'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { getSelectedCurrency } from '@/core/state/selectors'
import { getAccommodationRoomDetail } from '@/property/selectors'

import { sendOffer } from '../actions'

/** Rupiah from one price to the next; other currencies would not show so little. */
const STEP = 500
const STEP_ELSEWHERE = 2000

/** An answer takes a second or two, as among people. */
const thinkingTime = () => 1000 + Math.floor(1000 * Math.random())
/** Until the dialog has gone. */
const CLOSING_TIME = 300

const verdicts: Partial<Record<string, Dialog>> = { approved: 'approved', wait: 'waiting' }

export type Dialog = 'negotiating' | 'approved' | 'waiting' | 'rejected'

/** A price for a night that the guest proposes, in rupiah, and what becomes of it. */
export function usePriceOffer() {
  const dispatch = useAppDispatch()
  const currency = useAppSelector(state => getSelectedCurrency(state.appReducer))
  const { nights } = useAppSelector(state => state.searchReducer.search)
  const room = useAppSelector(getAccommodationRoomDetail)
  const { priceAfterCoupon: max = 0, minPrice = 0, totalAdditionalFees = 0 } = room ?? {}
  const range = {
    // A coupon can take the price below the least one of the room. Then nothing is left to offer but the price.
    min: Math.min(minPrice, max),
    max,
    step: currency.symbol === 'IDR' ? STEP : STEP_ELSEWHERE,
  }
  const [chosen, setOffer] = useState(Infinity)
  const offer = Math.min(chosen, max)
  const [dialog, setDialog] = useState<Dialog>()

  async function makeOffer() {
    setDialog('negotiating')
    // Without a price of its own the bid takes that of the room.
    const { bidStatus = '', errorMessage } = await dispatch(sendOffer(offer || undefined))
    if (bidStatus !== 'rejected' && errorMessage !== '') {
      setDialog(undefined)
      DropdownHolder.alert('error', '', errorMessage ?? DEFAULT_ERROR_MESSAGE)
      return
    }
    await new Promise(resolve => setTimeout(resolve, thinkingTime()))
    setDialog(verdicts[bidStatus] ?? 'rejected')
  }

  function pay() {
    setDialog(undefined)
    NavigationService.navigate('payment', { screen: 'paymentScreen' }, CLOSING_TIME)
  }

  return {
    range,
    offer,
    setOffer,
    offerText: formatExactPrice(offer, currency),
    totalText: formatExactPrice(nights * offer + totalAdditionalFees, currency),
    dialog,
    closeDialog: () => setDialog(undefined),
    makeOffer,
    pay,
  }
}
