import type { HomeCard } from '@/homes/types'
import type { MapPosition } from '@/platform/map/types'

const MAX_MARKERS = 15

/** In metres. */
const EARTH_RADIUS = 6_371_000

/** One degree in radians. */
const DEGREE = Math.PI / 180

/** Returns the distance in metres. The simplified formula is accurate enough within a city. */
export function metresBetween(one: MapPosition, other: MapPosition): number {
  const north = (other.latitude - one.latitude) * DEGREE
  const east = (other.longitude - one.longitude) * DEGREE * Math.cos(((one.latitude + other.latitude) / 2) * DEGREE)
  return EARTH_RADIUS * Math.hypot(north, east)
}

type LocatedHome<Home> = Home & { position: NonNullable<HomeCard['position']> }

/** Returns the homes closest to a point, nearest first. Homes without a position are left out. */
export function nearestHomes<Home extends Pick<HomeCard, 'position'>>(
  homes: Home[],
  point: MapPosition,
): LocatedHome<Home>[] {
  const distance = ({ position }: LocatedHome<Home>) => metresBetween(point, position.coordinate)
  return homes
    .filter((home): home is LocatedHome<Home> => home.position !== undefined)
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, MAX_MARKERS)
}
