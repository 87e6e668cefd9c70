import type { PropertyRecord } from '@/homes/types'
import { engagement } from '@/platform/engagement'
import { firebase } from '@/platform/firebase'

/** Reports to the campaign service which card of a section was opened. `place` is its position, starting at 1. */
export const trackCard = (
  section: string,
  place: number,
  { _id, propertyType, name }: Pick<PropertyRecord, '_id' | 'propertyType' | 'name'>,
) =>
  engagement.trackEvent(`${section}_${place}`, {
    af_content_id: _id,
    af_content_type: propertyType,
    af_description: name,
    api_t: 'rumora_app',
    real_time_action: true,
  })

/** Reports to analytics which home was opened, and from which kind of offer. */
export function logPromoCard(home: PropertyRecord, offer: { type: string; property_id?: string; yearly?: number }) {
  const { name, city, area, propertyType, sellType, displayPrice, displayMonthlyPrice } = home
  firebase.analytics().logEvent('click_promo_card', {
    name,
    city: city.name ?? '',
    area: area?.name ?? '',
    unit_type: propertyType,
    furnish_type: sellType,
    daily: displayPrice,
    monthly: displayMonthlyPrice,
    ...offer,
  })
}
