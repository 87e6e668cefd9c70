import { clock } from '@/core/clock'
import { DEFAULT_SELECTED_GUEST } from '@/core/constants'
import { makeDay, type Day } from '@/core/day'

import type { AppliedFilter, SearchListParams, SearchLocation } from '../types'
import { datesFrom } from './searchDraft'

/** What a link that shares a search says, in decoded texts; lists are joined by commas. */
export type SearchLinkQuery = Partial<
  Record<
    | 'destinationCategory'
    | 'destinationId'
    | 'destination'
    | 'checkIn'
    | 'checkOut'
    | 'searchType'
    | 'numberOfGuests'
    | 'guest'
    | 'childAges'
    | 'children'
    | 'sellType'
    | 'unitType'
    | 'provider'
    | 'bottomPrice'
    | 'upperPrice'
    | 'facilityId'
    | 'areaId'
    | 'buildingId',
    string
  >
>

/** The search of such a link, from today on at the earliest. What says nothing sensible counts as not said. */
export function searchOfLink(query: SearchLinkQuery): Partial<SearchListParams> {
  const { numberOfGuests, guest, childAges, children } = query
  const [stayDurationType = 'daily'] = chosenFrom(['daily', 'monthly', 'yearly'], query.searchType)
  const checkIn = dayOf(query.checkIn)
  const checkOut = dayOf(query.checkOut)
  const checkInDate = checkIn >= clock.today() ? checkIn : clock.firstCheckIn()
  return {
    location: locationOf(query),
    stayDurationType,
    checkInDate,
    checkOutDate: checkOut > checkInDate ? checkOut : datesFrom(checkInDate, stayDurationType).checkOutDate,
    numberOfGuests: Math.max(DEFAULT_SELECTED_GUEST, numberOf(numberOfGuests || guest)),
    childAges: listOf(childAges || children).map(numberOf),
    selectedSellTypes: chosenFrom(['Full Furnished', 'Unfurnished'], query.sellType),
    selectedUnitTypes: chosenFrom(['studio', '1', '2', '3'], query.unitType),
  }
}

/** The filter of such a link. */
export const filterOfLink = (query: SearchLinkQuery): Partial<AppliedFilter> => ({
  selectedPrice: [numberOf(query.bottomPrice), numberOf(query.upperPrice)],
  selectedProvider: chosenFrom(['all', 'rpm', 'rtr'], query.provider)[0],
  selectedFacilities: listOf(query.facilityId),
  selectedAreas: listOf(query.areaId),
  selectedBuildings: listOf(query.buildingId),
})

/** A place that has no id of its own goes by "latitude,longitude". */
function locationOf({ destinationId: id, destinationCategory: category, destination: name }: SearchLinkQuery) {
  if (!name) return null
  const location: SearchLocation = { id, name, category }
  const [latitude, longitude] = listOf(id).map(Number)
  const isPoint = category === 'others' && Number.isFinite(latitude) && Number.isFinite(longitude)
  return isPoint ? { ...location, latitude, longitude } : location
}

export const listOf = (text = '') => text.split(',').filter(Boolean)

const numberOf = (text = '') => Math.max(0, Number(text) || 0)

/** Those of the known values that are named, in any letter case. */
export function chosenFrom<const Value extends string>(known: Value[], text?: string): Value[] {
  const named = listOf(text?.toLowerCase())
  return known.filter(value => named.includes(value.toLowerCase()))
}

/** Of "31-12-2027"; no day comes before "". */
function dayOf(text = ''): Day {
  const [, date, month, year] = /^(\d\d)-(\d\d)-(\d{4})$/.exec(text) ?? []
  return year ? makeDay(Number(year), Number(month), Number(date)) : ''
}
