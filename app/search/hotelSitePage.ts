import { envConfig } from '@/core/environment'
import { toQuery } from '@/core/http/query'
import { i18n } from '@/core/texts/i18n'

import type { getSearchListParams } from './selectors'

/** The hotel-booking site's filter for types of homes, already URL-encoded. */
const HOME_TYPES =
  'ht_id%3D203%3Bht_id%3D216%3Bht_id%3D201%3Bht_id%3D213%3Bht_id%3D208%3Bht_id%3D209%3Bht_id%3D222%3Bht_id%3D220%3Bht_id%3D206%3B'

/** Returns the URL of the hotel-booking site's results for a search abroad. */
export function hotelSitePage(search: ReturnType<typeof getSearchListParams>): string {
  const { location, checkInObj, checkOutObj, numberOfGuests } = search
  const name = location?.name ?? ''
  const query = toQuery({
    aid: envConfig.HOTEL_SITE.AFFILIATE_ID,
    lang: i18n.locale,
    ss: name,
    checkin_monthday: checkInObj.day,
    checkin_month: checkInObj.month,
    checkin_year: checkInObj.year,
    checkout_monthday: checkOutObj.day,
    checkout_month: checkOutObj.month,
    checkout_year: checkOutObj.year,
    no_rooms: 1,
    group_adults: numberOfGuests,
    group_children: 0,
    ss_raw: name,
  })
  return `${envConfig.HOTEL_SITE.URL}?${query}&nflt=${HOME_TYPES}`
}
