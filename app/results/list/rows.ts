import type { AccommodationListItem, NearbyListItem } from '@/homes/types'

export type ListedHome = AccommodationListItem | NearbyListItem

export type ResultRow =
  | {
      kind: 'result' | 'nearby'
      id: string
      property: ListedHome
      /** The position among the rows of the same kind, starting at 0. */
      index: number
    }
  | { kind: 'strips' | 'nearbyTitle'; id: string }

interface Results {
  properties: AccommodationListItem[]
  nearby: NearbyListItem[]
  /** Whether all results have loaded. */
  isComplete: boolean
  /** Whether the `Strips` between the results have any homes to show. */
  hasStrips: boolean
}

export function makeRows({ properties, nearby, isComplete, hasStrips }: Results): ResultRow[] {
  const results = properties.flatMap((property, index): ResultRow[] => {
    const row: ResultRow = { kind: 'result', id: property.id, property, index }
    const position = index + 1
    const isFollowed = hasStrips && isStripPlace(position, isComplete && position === properties.length)
    return isFollowed ? [row, { kind: 'strips', id: `strips-${position}` }] : [row]
  })
  // Without results, a message replaces the whole list, including the nearby homes.
  if (results.length === 0 || nearby.length === 0) return results
  const others = nearby.map((home, index): ResultRow => {
    const property = home.hasLocation ? home : { ...home, distance: null }
    return { kind: 'nearby', id: home.id, property, index }
  })
  return [...results, { kind: 'nearbyTitle', id: 'nearby-title' }, ...others]
}

/**
 * Whether the `Strips` are shown below the home at `position`, which starts at 1. They are shown after every 40 homes,
 * and after the last home unless the previous strips are fewer than 20 homes away.
 */
const isStripPlace = (position: number, isLast: boolean) =>
  position % 40 === 0 || (isLast && (position < 40 || position % 40 >= 20))
