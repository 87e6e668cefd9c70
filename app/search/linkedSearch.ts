import { clock } from '@/core/clock'
import { MAX_GUEST } from '@/core/constants'
import { addMonths, addDays, makeDay, type Day } from '@/core/day'

import { MAX_ADULTS, MAX_AGE, MAX_CHILDREN } from './shared/options'
import { toSortQuery } from './shareLink'
import type {
  AppliedFilter,
  Provider,
  SearchListParams,
  SearchLocation,
  SearchPropertyType,
  SellType,
  SortType,
  StayDurationType,
  UnitType,
} from './types'

type Query = Partial<Record<string, string>>

const SELL_TYPES: SellType[] = ['Full Furnished', 'Unfurnished']
const UNIT_TYPES: UnitType[] = ['studio', '1', '2', '3']
const PROPERTY_TYPES: SearchPropertyType[] = ['apartment', 'house', 'villa', 'room', 'others']
const STAY_TYPES: StayDurationType[] = ['daily', 'monthly', 'yearly']
const PROVIDERS: Provider[] = ['all', 'rpm', 'rtr']
const SORTS: SortType[] = ['PRICE_ASCENDING', 'PRICE_DESCENDING', 'RATING_DESCENDING']

/** What a shared link searches for. What it does not say, or nobody can read, is as in a new search. */
export function readSearchLink(query: Query): { search: Partial<SearchListParams>; filter: Partial<AppliedFilter> } {
  const { guests, ...stay } = readStay(query)
  const isDaily = stay.stayDurationType === 'daily'
  return {
    search: {
      ...stay,
      location: readDestination(query),
      selectedSellTypes: knownIn(query.sellType, SELL_TYPES),
      selectedUnitTypes: knownIn(query.unitType, UNIT_TYPES),
      selectedPropertyTypes: knownIn(query.propTypeId, PROPERTY_TYPES),
      numberOfGuests: isDaily ? guests : 1,
      childAges: isDaily ? stay.childAges : [],
      flexible: false,
    },
    filter: {
      sortType: SORTS.find(type => {
        const { sortBy, sortOrder } = toSortQuery(type)
        return sortBy === query.sortBy && String(sortOrder) === query.sortOrder
      }),
      filterAccommodationName: query.hotelName,
      filterInstant: query.instant === 'true',
      selectedPrice: [wholeNumber(query.bottomPrice) ?? 0, wholeNumber(query.upperPrice) ?? 0],
      selectedProvider: PROVIDERS.find(provider => provider === query.provider),
      selectedFacilities: listIn(query.facilityId),
      selectedUnitFacilities: listIn(query.unitFacility),
      selectedAreas: listIn(query.areaId),
      selectedBuildings: listIn(query.buildingId),
      guestsFilter: isDaily ? undefined : Math.min(guests, MAX_GUEST),
    },
  }
}

/** The dates and guests of a link, which a property's link carries too. */
export function readStay(query: Query) {
  const stayDurationType = STAY_TYPES.find(type => type === query.searchType) ?? 'daily'
  const first = clock.firstCheckIn()
  const asked = readDay(query.checkIn)
  const checkInDate = asked && asked >= clock.today() ? asked : first
  const end = readDay(query.checkOut)
  const nights = wholeNumber(query.nights?.replace('-', ''))
  return {
    stayDurationType,
    checkInDate,
    checkOutDate: end && end > checkInDate ? end : defaultCheckOut(checkInDate, stayDurationType, nights),
    guests: Math.min(wholeNumber(query.numberOfGuests) || wholeNumber(query.guest) || 1, MAX_ADULTS),
    childAges: listIn(query.childAges ?? query.children)
      .flatMap(text => wholeNumber(text) ?? [])
      .filter(age => age <= MAX_AGE)
      .slice(0, MAX_CHILDREN),
  }
}

function defaultCheckOut(checkIn: Day, type: StayDurationType, nights = 0): Day {
  if (nights > 0) return addDays(checkIn, nights)
  if (type === 'daily') return addDays(checkIn, 1)
  return addMonths(checkIn, type === 'monthly' ? 1 : 12)
}

/** A place on the map has its position, the latitude first, where others have an id. */
export function readPlace(id: string | undefined, category: string | undefined, name = ''): SearchLocation | null {
  const [latitude, longitude] = (id ?? '').split(',').map(Number)
  const isPoint = category === 'others' && Number.isFinite(latitude) && Number.isFinite(longitude)
  if (isPoint) return { name, category, latitude, longitude }
  return id || name ? { id, name, category } : null
}

const readDestination = ({ destinationId, destinationCategory, destination }: Query) =>
  readPlace(destinationId, destinationCategory, destination)

const listIn = (text = '') => text.split(',').filter(Boolean)

const knownIn = <Value extends string>(text: string | undefined, known: Value[]) =>
  known.filter(value => listIn(text).includes(value))

const wholeNumber = (text = '') => (/^\d{1,12}$/.test(text) ? Number(text) : undefined)

/** "31-12-2027"; nothing for a day that there is not. */
function readDay(text = ''): Day | undefined {
  const [, date, month, year] = /^(\d\d)-(\d\d)-(\d{4})$/.exec(text) ?? []
  if (!date || !month || !year) return undefined
  const day = makeDay(Number(year), Number(month), Number(date))
  return day === year + month + date ? day : undefined
}
