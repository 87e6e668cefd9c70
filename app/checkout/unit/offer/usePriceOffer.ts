import { useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { Money } from '@/core/money'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { getSelectedCurrency } from '@/core/state/selectors'
import { getAccommodationRoomDetail } from '@/property/selectors'

import { sendOffer } from '../actions'

/** A step of the price in rupiah, and what it is reckoned from in any other currency. */
const STEP = 500
const OTHER_STEP_SHARE = 4

/** An answer takes a second or two, as among people. */
const thinkingTime = () => 1000 + Math.floor(1000 * Math.random())
/** Until the dialog has gone. */
const CLOSING_TIME = 300

const verdicts: Partial<Record<string, Dialog>> = { approved: 'approved', wait: 'waiting' }

export type Dialog = 'negotiating' | 'approved' | 'waiting' | 'rejected'

/** A price for a night that the guest proposes, in the currency that is shown, and what becomes of it. */
export function usePriceOffer() {
  const dispatch = useAppDispatch()
  const { symbol, rate } = useAppSelector(state => getSelectedCurrency(state.appReducer))
  const { nights } = useAppSelector(state => state.searchReducer.search)
  const room = useAppSelector(getAccommodationRoomDetail)
  const max = Money.unformat(room?.convertedDirectBookPrice)
  const range = {
    // A coupon can take the price below the least one of the room. Then nothing is left to offer but the price.
    min: Math.min(Money.unformat(room?.convertedMinPrice), max),
    max,
    step: symbol === 'IDR' ? STEP : Math.round((100 * STEP * OTHER_STEP_SHARE) / rate) / 100,
  }
  const [chosen, setOffer] = useState(Infinity)
  const offer = Math.min(chosen, max)
  const [dialog, setDialog] = useState<Dialog>()
  const total = nights * offer + Money.unformat(room?.convertedTotalAdditionalFees)

  async function makeOffer() {
    setDialog('negotiating')
    // Without a price of its own the bid takes that of the room.
    const { bidStatus = '', errorMessage } = await dispatch(sendOffer(offer * rate || undefined))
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
    offerText: Money.format(offer, symbol),
    totalText: Money.format(total, symbol),
    dialog,
    closeDialog: () => setDialog(undefined),
    makeOffer,
    pay,
  }
}
