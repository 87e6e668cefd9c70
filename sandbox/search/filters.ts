import { textsIn, type Fields } from '../core/fields'
import { facilities } from '../property/facilities'
import { priceOf } from '../property/rules'
import type { StayType } from '../property/types'
import { placeWithId } from './records'
import type { Hit } from './rules'

/** Whether a search result matches all filters of the query. */
export function passesFilters({ property, price, finalPrice }: Hit, query: Fields): boolean {
  const { provider = 'all', bottomPrice, upperPrice, hotelName = '', instant } = query
  const stay = query.stayDurationType as StayType
  const isAmong = (filter: string, value = '') => {
    const wanted = textsIn(query[filter])
    return wanted.length === 0 || wanted.includes(value)
  }
  const building = property.building === undefined ? undefined : placeWithId(property.building)
  const present = [...property.facilities, ...(building?.facilities ?? [])]
  const hasAll = (filter: string, values: string[]) => textsIn(query[filter]).every(wanted => values.includes(wanted))

  const rooms = property.rooms.filter(room => priceOf(room, stay) > 0)
  const options = [
    ...(finalPrice < price || rooms.some(({ promotion }) => promotion?.stays.includes(stay)) ? ['inPromotion'] : []),
    ...(rooms.some(room => (stay === 'daily' ? room.minimumStay : room.monthlyMinimumStay) <= 1) ? ['noMinStay'] : []),
  ]
  return (
    (provider === 'all' || provider === property.propertyManagementType.toLowerCase()) &&
    finalPrice >= Number(bottomPrice ?? 0) &&
    finalPrice <= (Number(upperPrice) || Infinity) &&
    property.name.toLowerCase().includes(String(hotelName).trim().toLowerCase()) &&
    (instant !== '1' || rooms.some(({ manualOffer }) => !manualOffer)) &&
    isAmong('sellType', property.sellType) &&
    isAmong('unitType', property.unitType === 0 ? 'studio' : String(Math.min(property.unitType, 3))) &&
    isAmong('filterPropertyType', typesInFilter.includes(property.propertyType) ? property.propertyType : 'others') &&
    isAmong('area', property.area) &&
    isAmong('building', property.building) &&
    hasAll('facility', present) &&
    hasAll('unitFacility', present.map(codeOf)) &&
    hasAll('propertyOption', options)
  )
}

const typesInFilter = ['apartment', 'house', 'villa', 'room']

/** Returns the code of a facility in filters, such as "WASHING_MACHINE". */
const codeOf = (id: string) =>
  facilities
    .find(({ _id }) => _id === id)
    ?.name.toUpperCase()
    .replaceAll(' ', '_') ?? ''
