import type { BuySellLocation } from '../types'
import { bestMatch } from './approximateMatch'

/** Jakarta, Bandung and Surabaya. */
const largeCityIds = ['544a05f190e50d6a3d000001', '544a1fa1f0322dca3e000001', '544e13c2f0322dca3e000035']

/** The maximum number of places per category, in the order in which the categories are listed. */
const maxPerCategory: Record<string, number> = {
  City: 3,
  Area: 3,
  Building: 3,
  Landmark: 3,
  Region: 2,
  Property: 5,
  Hotel: 2,
}
const placeCategories = Object.keys(maxPerCategory)

const MAX_PLACES = 20

/** The share of a keyword's characters that may be mistyped. */
const TOLERANCE = 0.3

/**
 * Finds the places that match a keyword, sorted by category and then by similarity. Without a keyword, returns the
 * large cities.
 */
export function findPlaces(places: BuySellLocation[], keyword: string): BuySellLocation[] {
  const wanted = keyword.trim().toLowerCase()
  const candidates = wanted ? placesLike(places, wanted) : largeCities(places)
  const counts: Partial<Record<string, number>> = {}
  return candidates
    .filter(({ category }) => {
      const count = (counts[category] ?? 0) + 1
      counts[category] = count
      return count <= (maxPerCategory[category] ?? 0)
    })
    .slice(0, MAX_PLACES)
    .sort((one, other) => placeCategories.indexOf(one.category) - placeCategories.indexOf(other.category))
}

const largeCities = (places: BuySellLocation[]) =>
  places
    .filter(({ id }) => largeCityIds.includes(id))
    .sort((one, other) => other.propertiesNearby - one.propertiesNearby)

/**
 * Returns the places with a similar name, best matches first. Among equal matches, those near the start of the name
 * come first.
 */
const placesLike = (places: BuySellLocation[], wanted: string) =>
  places
    .map(place => ({ place, ...bestMatch(wanted, place.name.toLowerCase()) }))
    .filter(({ errors }) => errors <= wanted.length * TOLERANCE)
    .sort((one, other) => one.errors - other.errors || one.end - other.end)
    .map(({ place }) => place)
