import { makeQuery, sitePage } from '@/core/address'
import { UTM } from '@/core/constants'
import { shareText } from '@/core/shareText'
import { i18n } from '@/core/texts/i18n'
import { lowerCased, toSortQuery } from '@/search/shared/linkValues'
import type { SearchLocation } from '@/search/types'

import type { BuySellSearchParams, SaleFilter } from './types'

/** Names the destination in the links to each page. */
const names = {
  searchjualbeli: { category: 'jbDestinationCategory', id: 'jbDestinationId', name: 'jbDestination' },
  search: { category: 'destinationCategory', id: 'destinationId', name: 'destination' },
}

/** A point on the map has its position in place of an id. */
export const placeOf = ({ id, category, latitude, longitude }: SearchLocation) => ({
  category: category === 'google' ? 'others' : category,
  id: latitude !== undefined && longitude !== undefined ? `${latitude},${longitude}` : id,
})

type Page = keyof typeof names

/** What shares a search; nothing does without a destination. */
export function toSaleShare(page: Page, search: BuySellSearchParams, filter: SaleFilter) {
  const { location } = search
  if (!location) return { pageUrl: '', shareContent: '' }
  return {
    pageUrl: sitePage(page) + makeQuery({ ...toLinkQuery(page, search, filter), ...origin }),
    shareContent: shareText(i18n.t('buySell.shared', { place: location.name })),
  }
}

/** Says where visitors come from. */
const origin = {
  utm_source: UTM.SHARE_SEARCH.SOURCE,
  utm_medium: UTM.SHARE_SEARCH.MEDIUM,
  utm_campaign: UTM.SHARE_SEARCH.CAMPAIGN,
}

/** What is searched, as the members of a link. */
export function toLinkQuery(page: Page, { location, ...search }: BuySellSearchParams, filter: SaleFilter) {
  const place = location && placeOf(location)
  const [minPrice, maxPrice] = filter.selectedPrice.map(bound => Math.max(0, bound))
  return {
    [names[page].category]: place?.category,
    [names[page].id]: place?.id,
    [names[page].name]: location?.name,
    ...toSortQuery(filter.sortType),
    hotelName: filter.filterAccommodationName,
    minPrice,
    maxPrice,
    unitType: lowerCased(search.selectedUnitTypes),
    propTypeId: lowerCased(search.selectedPropertyTypes),
    facilityId: filter.selectedFacilities.join(','),
    sellType: lowerCased(search.selectedSellTypes),
    priceType: lowerCased(search.selectedPriceTypes),
    // The page that it shares with homes to rent can do more.
    ...(page === 'search' && {
      provider: filter.selectedProvider,
      instant: String(filter.filterInstant),
      areaId: filter.selectedAreas.join(','),
      buildingId: filter.selectedBuildings.join(','),
    }),
  }
}
