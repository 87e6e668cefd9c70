import type { HomeCard } from '@/homes/types'
import type { MapPosition } from '@/platform/map/types'

/** As many as a map shows at once. */
const MAX_MARKERS = 15

const EARTH_RADIUS = 6_371_000

/** The distance in metres, accurate enough within a city. */
export function metresBetween(one: MapPosition, other: MapPosition): number {
  const north = radiansOf(other.latitude - one.latitude)
  const east = radiansOf(other.longitude - one.longitude) * Math.cos(radiansOf((one.latitude + other.latitude) / 2))
  return EARTH_RADIUS * Math.hypot(north, east)
}

const radiansOf = (degrees: number) => (degrees * Math.PI) / 180

type LocatedHome<Home> = Home & { position: NonNullable<HomeCard['position']> }

/** The homes around a point, the nearest first. Those at the same distance stay in their order. */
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
