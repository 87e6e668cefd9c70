import { isKnownCategory } from '../destinations/destination'
import type { SearchLocation } from '../types'

/**
 * Reads the destination from a link. A point on the map has "latitude,longitude" in place of an id. Unknown categories
 * are dropped, because requests use the category in the name of a query parameter.
 */
export function readPlace(id: string | undefined, categoryText = '', name = ''): SearchLocation | null {
  const category = isKnownCategory(categoryText) ? categoryText : undefined
  const [latitude, longitude] = (id ?? '').split(',').map(Number)
  const isPoint = category === 'others' && Number.isFinite(latitude) && Number.isFinite(longitude)
  if (isPoint) return { name, category, latitude, longitude }
  return id || name ? { id, name, category } : null
}
