import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import { requestCheckout } from '../checkoutActions'
import { RUMORA_BANK } from '../checkoutRequest'
import { openStay } from '../order/paidStay'
import type { PricedOffer } from '../pricedOffer'

/** Completes an order whose full price is covered by a coupon or points, and opens the stay. */
export const payFree =
  ({ discount, bidMode, id }: PricedOffer): AppThunk<Promise<void>> =>
  async dispatch => {
    const result = await dispatch(requestCheckout({ paymentType: discount?.type ?? '', bank: RUMORA_BANK }))
    if (result.status === 'failed') DropdownHolder.alert('error', '', result.reason)
    if (result.status !== 'success') return
    // If the host does not have to confirm, the `_id` in the response is the id of the booking.
    await openStay(bidMode === 'wait' ? { _id: id } : { booking: result.data._id, ...result.data })
    DropdownHolder.alert('success', i18n.t('paymentPage.paySuccess'))
  }
