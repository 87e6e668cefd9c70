import { eventOriginOf } from '@/core/links/eventOrigin'
import type { AppThunk } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { getSelectedCurrency } from '@/core/state/selectors'
import { isoOf } from '@/core/time/day'
import { engagement } from '@/platform/engagement'
import { firebase } from '@/platform/firebase'

import type { PricedOffer } from './pricedOffer'
import { getOffer } from './selectors'

/** The attributes that describe an order in events of the engagement service. */
function checkoutEventAttributes({ appReducer, userReducer }: RootState, offer: PricedOffer) {
  const { accommodation: home, total, installmentData } = offer
  // Some bids have no dates.
  const [checkin, checkout] = [offer.formattedCheckinDate, offer.formattedCheckoutDate].map(day =>
    day ? isoOf(day) : undefined,
  )
  return {
    af_content_id: home.hotelId,
    af_content_type: home.propertyType,
    af_description: home.name,
    af_currency: getSelectedCurrency(appReducer).symbol,
    af_customer_user_id: userReducer.userData?._id,
    af_date_a: checkin,
    af_date_b: checkout,
    af_price: total,
    af_quantity: 1,
    af_receipt_id: offer.orderId,
    af_revenue: installmentData?.price ?? total,
    duration: offer.numberOfNights,
    formattedCheckInDate: checkin,
    numberOfguests: offer.numberOfGuests,
    ...eventOriginOf(appReducer),
  }
}

type CheckoutEvent = 'informasitamu_lanjut_button' | 'pick_payment_method_button' | 'bayar_sekarang_button'

/** Reports a step of the checkout to the engagement service, or an error event when the bid has no home. */
export const trackCheckout =
  (name: CheckoutEvent, order?: PricedOffer): AppThunk =>
  (_, getState) => {
    const offer = order ?? getOffer(getState()).offer
    if (offer?.accommodation.hotelId) engagement.trackEvent(name, checkoutEventAttributes(getState(), offer))
    else engagement.trackEvent(`error_${name}`, { error: JSON.stringify('The bid has no property') })
  }

/** Reports to analytics that a payment has started. `value` is the amount in rupiah, such as "1500000". */
export const logPaymentInfo =
  (type: string, value: string): AppThunk =>
  (_, getState) => {
    const { offer } = getOffer(getState())
    const { type: kind, title } = offer?.discount ?? {}
    firebase.analytics().logEvent('submit_payment_info', {
      screen_name: 'payment',
      type,
      coupon: kind === 'coupon' ? title : '',
      rumora_point: kind === 'point' ? title : '',
      value,
      transaction_id: offer?.orderId,
    })
  }
