import { places, type Position } from './records'

/** The radius of the search around a landmark or position, in kilometres. */
const VICINITY = 5

const EARTH_RADIUS = 6371
const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Returns the distance between two positions, in kilometres. */
export function distanceBetween([longitude, latitude]: Position, [otherLongitude, otherLatitude]: Position): number {
  const half = (one: number, other: number) => Math.sin(radians(other - one) / 2) ** 2
  const arc =
    half(latitude, otherLatitude) +
    Math.cos(radians(latitude)) * Math.cos(radians(otherLatitude)) * half(longitude, otherLongitude)
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(arc))
}

/** The location of a home for rent or for sale. */
interface HomeLocation {
  _id: string
  city: string
  area: string
  building?: string
  komplek?: string
  coordinates?: Position
}

interface Destination {
  contains: (home: HomeLocation) => boolean
  /** The point from which distances are measured. Missing for cities. */
  point?: Position
  /** Whether the destination is the area around `point`. */
  isAround?: boolean
  firstPageSize?: number
}

/**
 * Returns the destination for the id of a place or property, or for a position such as "106.83,-6.23". The destination
 * "" contains all homes.
 */
export function destinationWith(id: string): Destination {
  if (id === '') return { contains: () => true }
  const place = places.find(({ _id }) => _id === id)
  const point = place?.coordinates ?? positionOf(id)
  if (point && (!place || place.category === 'Landmark')) {
    return {
      contains: ({ coordinates }) => coordinates !== undefined && distanceBetween(point, coordinates) <= VICINITY,
      point,
      isAround: true,
    }
  }
  return {
    contains: ({ _id, city, area, building, komplek }) =>
      [_id, city, area, building, komplek].includes(id) || (place?.areas?.includes(area) ?? false),
    point: place?.category === 'City' ? undefined : point,
    firstPageSize: place?.firstPageSize,
  }
}

function positionOf(text: string): Position | undefined {
  const [longitude = NaN, latitude = NaN] = text.split(',').map(Number)
  return Number.isNaN(longitude + latitude) ? undefined : [longitude, latitude]
}
