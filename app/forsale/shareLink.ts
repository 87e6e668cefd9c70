import { UTM } from '@/core/constants'
import { shareText } from '@/core/links/shareText'
import { makeQuery, originQuery, sitePage } from '@/core/links/urls'
import { i18n } from '@/core/texts/i18n'
import { lowerCased, toSortQuery } from '@/search/shared/linkValues'
import type { SearchLocation } from '@/search/types'

import type { SaleQuery } from './routes'
import type { AppliedSaleFilter, BuySellSearchParams } from './types'

/** Returns the category and id of a destination for links. A point on the map has its coordinates in place of an id. */
export const linkedPlace = ({ id, category, latitude, longitude }: SearchLocation) => ({
  category: category === 'google' ? 'others' : category,
  id: latitude !== undefined && longitude !== undefined ? `${latitude},${longitude}` : id,
})

/** Returns the link and the text for sharing a search. Both are empty without a destination. */
export function toSaleShare(search: BuySellSearchParams, filter: AppliedSaleFilter) {
  const { location } = search
  if (!location) return { pageUrl: '', shareContent: '' }
  return {
    pageUrl:
      sitePage('searchjualbeli') + makeQuery({ ...toSaleLinkQuery(search, filter), ...originQuery(UTM.SHARE_SEARCH) }),
    shareContent: shareText(i18n.t('buySell.shared', { place: location.name })),
  }
}

/** Returns the query parameters that describe a search in a link. */
export function toSaleLinkQuery(
  { location, ...search }: BuySellSearchParams,
  filter: AppliedSaleFilter,
): Partial<Record<keyof SaleQuery, string | number>> {
  const place = location && linkedPlace(location)
  const [minPrice, maxPrice] = filter.selectedPrice.map(bound => Math.max(0, bound))
  return {
    jbDestinationCategory: place?.category,
    jbDestinationId: place?.id,
    jbDestination: location?.name,
    ...toSortQuery(filter.sortType),
    minPrice,
    maxPrice,
    unitType: lowerCased(search.selectedUnitTypes),
    propTypeId: lowerCased(search.selectedPropertyTypes),
    facilityId: filter.selectedFacilities.join(','),
    sellType: lowerCased(search.selectedSellTypes),
    priceType: lowerCased(search.selectedPriceTypes),
  }
}
