import { MAX_GUEST } from '@/core/constants'
import { clock } from '@/core/time/clock'
import { addDays, daysBetween, readDay } from '@/core/time/day'

import { splitList, readSort } from './shared/linkValues'
import { MAX_ADULTS, MAX_AGE, MAX_CHILDREN, knownPropertyTypes, knownStayTypes } from './shared/options'
import { datesFrom } from './shared/possibleDates'
import { readPlace } from './shared/readPlace'
import { completeStay } from './stay'
import type { AppliedFilter, Provider, SearchListParams, SellType, UnitType } from './types'

type LinkQuery = Partial<Record<string, string>>

const knownSellTypes: SellType[] = ['Full Furnished', 'Unfurnished']
const knownUnitTypes: UnitType[] = ['studio', '1', '2', '3']
const knownProviders: Provider[] = ['all', 'rpm', 'rtr']

/** The check-in in a link can be at most this many days ahead, and the stay at most this many days long. */
const MAX_LINKED_DAYS = 5 * 365

/** Reads the search from a shared link. Missing and invalid values get the defaults of a new search. */
export function readSearchLink(query: LinkQuery): {
  search: Partial<SearchListParams>
  filter: Partial<AppliedFilter>
} {
  const { guests, ...stay } = readStay(query)
  // Long stays become monthly. Their number of guests is part of the filter, not of the search.
  const isDaily = completeStay(stay).stayDurationType === 'daily'
  return {
    search: {
      ...stay,
      location: readPlace(query.destinationId, query.destinationCategory, query.destination),
      selectedSellTypes: knownIn(query.sellType, knownSellTypes),
      selectedUnitTypes: knownIn(query.unitType, knownUnitTypes),
      selectedPropertyTypes: knownIn(query.propTypeId, knownPropertyTypes),
      numberOfGuests: isDaily ? guests : 1,
      childAges: isDaily ? stay.childAges : [],
      flexible: false,
    },
    filter: {
      sortType: readSort(query),
      filterAccommodationName: query.hotelName,
      filterInstant: query.instant === 'true',
      selectedPrice: [wholeNumber(query.bottomPrice) ?? 0, wholeNumber(query.upperPrice) ?? 0],
      selectedProvider: knownProviders.find(provider => provider === query.provider),
      selectedFacilities: splitList(query.facilityId),
      selectedUnitFacilities: splitList(query.unitFacility),
      selectedAreas: splitList(query.areaId),
      selectedBuildings: splitList(query.buildingId),
      guestsFilter: isDaily ? undefined : Math.min(guests, MAX_GUEST),
    },
  }
}

/** Reads the dates and guests from the link of a search or a home. A check-in before `earliest` is ignored. */
export function readStay(query: LinkQuery, earliest = clock.today()) {
  const stayDurationType = knownStayTypes.find(type => type === query.searchType) ?? 'daily'
  const asked = readLinkedDay(query.checkIn)
  const checkInDate = asked && isInReach(daysBetween(earliest, asked)) ? asked : clock.firstCheckIn()
  const end = readLinkedDay(query.checkOut)
  const nights = wholeNumber(query.nights?.replace('-', ''))
  const length = [end && daysBetween(checkInDate, end), nights].find(count => count && isInReach(count))
  return {
    stayDurationType,
    checkInDate,
    checkOutDate: length ? addDays(checkInDate, length) : datesFrom(checkInDate, stayDurationType).checkOutDate,
    guests: Math.min(wholeNumber(query.numberOfGuests) || wholeNumber(query.guest) || 1, MAX_ADULTS),
    childAges: splitList(query.childAges ?? query.children)
      .flatMap(text => wholeNumber(text) ?? [])
      .filter(age => age <= MAX_AGE)
      .slice(0, MAX_CHILDREN),
  }
}

const isInReach = (days: number) => days >= 0 && days <= MAX_LINKED_DAYS

const knownIn = <Value extends string>(text: string | undefined, known: Value[]) =>
  known.filter(value => splitList(text).includes(value))

const wholeNumber = (text = '') => (/^\d{1,12}$/.test(text) ? Number(text) : undefined)

/** Reads a date such as "31-12-2027". Returns undefined if there is no such day. */
const readLinkedDay = (text = '') => readDay(text.replaceAll('-', '/'))
