import { isKnownCategory } from '../destinations/destination'
import type { SearchLocation } from '../types'

/**
 * The destination of a link. A place on the map has its latitude and longitude instead of an id. Unknown categories are
 * ignored, because the category becomes part of requests.
 */
export function readPlace(id: string | undefined, categoryText = '', name = ''): SearchLocation | null {
  const category = isKnownCategory(categoryText) ? categoryText : undefined
  const [latitude, longitude] = (id ?? '').split(',').map(Number)
  const isPoint = category === 'others' && Number.isFinite(latitude) && Number.isFinite(longitude)
  if (isPoint) return { name, category, latitude, longitude }
  return id || name ? { id, name, category } : null
}
