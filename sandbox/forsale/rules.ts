import { destinationWith, distanceBetween } from '../search/destination'
import { placeCalled, placeWithId } from '../search/records'
import { saleProperties, type SaleProperty } from './records'

const PAGE_SIZE = 20

/**
 * The number of empty pages before the results for Karawang. Because of them, the app has to load more pages by itself.
 */
const EMPTY_PAGES = 2

/** A list such as "furnished,unfurnished". */
type CommaList = string

interface SaleQuery {
  page: number
  destinationId?: string
  sortBy?: string
  sortOrder?: number | ''
  furnished?: CommaList
  bedroom?: CommaList
  propertyType?: CommaList
  priceType?: CommaList
  facility?: CommaList
  minPrice?: number
  maxPrice?: number
}

/**
 * Returns one page of homes for sale. `atAnyPrice` contains all results that the search would have without a price
 * filter.
 */
export function saleResults(query: SaleQuery) {
  const { page, destinationId = '', sortBy, sortOrder = 1, minPrice = 0, maxPrice } = query
  const { contains, point, isAround } = destinationWith(destinationId)
  const atAnyPrice = saleProperties.filter(contains).filter(property => passesFilters(property, query))
  const rank = ({ displayPrice, coordinates }: SaleProperty) => {
    if (sortBy === 'price') return Number(sortOrder) * displayPrice
    return isAround && point && coordinates ? distanceBetween(point, coordinates) : 0
  }
  const hits = atAnyPrice
    .filter(({ displayPrice }) => displayPrice >= minPrice && displayPrice <= (maxPrice || Infinity))
    .sort((one, other) => rank(one) - rank(other))

  const emptyPages = destinationId === placeCalled('karawang')._id ? EMPTY_PAGES : 0
  const end = (page - emptyPages) * PAGE_SIZE
  return {
    hits: hits.slice(Math.max(0, end - PAGE_SIZE), Math.max(0, end)),
    hasMore: hits.length > end,
    atAnyPrice,
    point,
  }
}

function passesFilters(property: SaleProperty, query: SaleQuery): boolean {
  const isAmong = (list = '', value: string) => list === '' || list.split(',').includes(value)
  const building = property.building === undefined ? undefined : placeWithId(property.building)
  const present = [...property.facilities, ...(building?.facilities ?? [])]
  return (
    isAmong(query.furnished, property.furnished) &&
    isAmong(query.bedroom, property.bedroom === 0 ? 'studio' : String(Math.min(property.bedroom, 3))) &&
    isAmong(query.propertyType, property.propertyType) &&
    isAmong(query.priceType, property.fixedPrice ? 'fixed' : 'negotiable') &&
    (query.facility ?? '')
      .split(',')
      .filter(Boolean)
      .every(wanted => present.includes(wanted))
  )
}
