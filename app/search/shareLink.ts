import { UTM } from '@/core/constants'
import { shareText } from '@/core/links/shareText'
import { makeQuery, originQuery, sitePage } from '@/core/links/urls'
import { i18n, type Locale } from '@/core/texts/i18n'
import { addDays, formatDay, formatDayDashed, type Day } from '@/core/time/day'

import { lowerCased, toSortQuery } from './shared/linkValues'
import type { ResultsQuery } from './shared/resultsUrl'
import type { AppliedFilter, SearchLocation, SearchParams } from './types'

interface DayParts {
  year?: string
  month?: string
  day?: string
}

/** The link and text for sharing a search. Its dates are split into year, month and day for links to other sites. */
export interface SearchShare {
  pageUrl: string
  shareContent: string
  checkInObj: DayParts
  checkOutObj: DayParts
}

/** The name of the query parameter for the ages of the children. */
type AgesName = 'children' | 'childAges'

export function toSearchShare(
  search: SearchParams,
  filter: AppliedFilter,
  locale: Locale,
  agesName: AgesName,
): SearchShare {
  const { location, checkInDate, checkOutDate } = search
  if (!location) return { pageUrl: '', shareContent: '', checkInObj: {}, checkOutObj: {} }
  const content = i18n.t('searchBox.shared', { place: location.name, date: formatDay(checkInDate, locale) })
  return {
    pageUrl:
      sitePage('search') +
      makeQuery({ ...toLinkQuery(search, location, filter, agesName), ...originQuery(UTM.SHARE_SEARCH) }),
    shareContent: shareText(content),
    checkInObj: toDayParts(checkInDate),
    checkOutObj: toDayParts(checkOutDate),
  }
}

/** Returns the query parameters that describe a search in a link. */
export function toLinkQuery(
  search: SearchParams,
  location: SearchLocation,
  filter: AppliedFilter,
  agesName: AgesName,
): Partial<Record<keyof ResultsQuery | AgesName, string | number | boolean>> {
  const { checkInDate, nights, stayDurationType } = search
  const [bottomPrice, upperPrice] = filter.selectedPrice
  const isDaily = stayDurationType === 'daily'
  const isPoint = location.latitude !== undefined && location.longitude !== undefined
  return {
    destinationCategory: location.category === 'google' ? 'others' : location.category,
    destinationId: isPoint ? `${location.latitude},${location.longitude}` : location.id,
    destination: location.name,
    checkIn: formatDayDashed(checkInDate),
    checkOut: formatDayDashed(addDays(checkInDate, nights)),
    searchType: stayDurationType,
    nights,
    duration: search.duration,
    provider: filter.selectedProvider,
    ...toSortQuery(filter.sortType),
    hotelName: filter.filterAccommodationName,
    bottomPrice,
    upperPrice,
    instant: filter.filterInstant,
    unitType: lowerCased(search.selectedUnitTypes),
    propTypeId: lowerCased(search.selectedPropertyTypes),
    facilityId: filter.selectedFacilities.join(','),
    unitFacility: filter.selectedUnitFacilities.join(','),
    areaId: filter.selectedAreas.join(','),
    buildingId: filter.selectedBuildings.join(','),
    sellType: search.selectedSellTypes.join(','),
    guest: isDaily ? search.numberOfGuests : filter.guestsFilter,
    [agesName]: isDaily ? search.childAges.join(',') : '',
  }
}

const toDayParts = (day: Day): DayParts => ({ year: day.slice(0, 4), month: day.slice(4, 6), day: day.slice(6) })
