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

/** What shares a search; nothing does without a destination. */
export function toSaleShare(page: keyof typeof names, search: BuySellSearchParams, filter: SaleFilter) {
  const { location } = search
  if (!location) return { pageUrl: '', shareContent: '' }
  const [minPrice, maxPrice] = filter.selectedPrice.map(bound => Math.max(0, bound))
  const query = {
    [names[page].category]: placeOf(location).category,
    [names[page].id]: placeOf(location).id,
    [names[page].name]: location.name,
    utm_source: UTM.SHARE_SEARCH.SOURCE,
    utm_medium: UTM.SHARE_SEARCH.MEDIUM,
    utm_campaign: UTM.SHARE_SEARCH.CAMPAIGN,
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
  return {
    pageUrl: sitePage(page) + makeQuery(query),
    shareContent: shareText(i18n.t('buySell.shared', { place: location.name })),
  }
}
