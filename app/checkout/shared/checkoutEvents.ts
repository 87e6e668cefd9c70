import { getUserData } from '@/account/selectors'
import type { Day } from '@/core/day'
import type { AppThunk } from '@/core/state/redux'
import { getSelectedCurrency } from '@/core/state/selectors'
import { engagement } from '@/platform/engagement'

import type { PricedOffer } from '../price'

/** "2027-01-09T00:00:00+07:00" */
const startOf = (day: Day) => `${day.slice(0, 4)}-${day.slice(4, 6)}-${day.slice(6)}T00:00:00+07:00`

/** Tells the campaigns how far an order has come. Without its home it counts as an error. */
export const trackCheckout =
  (event: string, offer: PricedOffer): AppThunk =>
  (_, getState) => {
    const { appReducer } = getState()
    const user = getUserData(getState())
    const { hotelId, propertyType, name } = offer.accommodation
    const checkin = startOf(offer.formattedCheckinDate)
    engagement.trackEvent(hotelId ? event : `error_${event}`, {
      af_content_id: hotelId,
      af_content_type: propertyType,
      af_description: name,
      af_currency: getSelectedCurrency(appReducer).symbol,
      af_customer_user_id: user.isLoggedIn ? user.id : undefined,
      af_date_a: checkin,
      af_date_b: startOf(offer.formattedCheckoutDate),
      af_price: offer.total,
      af_quantity: 1,
      af_receipt_id: offer.orderId,
      af_revenue: offer.installmentData?.price ?? offer.total,
      duration: offer.numberOfNights,
      formattedCheckInDate: checkin,
      numberOfguests: offer.numberOfGuests,
      utm_source: appReducer.utmSource,
      api_t: 'rumora_app',
      'OS Version': appReducer.deviceInfo?.deviceId,
      real_time_action: true,
      error: hotelId ? undefined : 'The bid has no home',
    })
  }
