import { isKnownCategory } from '../destinations/destination'
import type { SearchLocation } from '../types'

/**
 * The destination of a link. A place on the map has its position, the latitude first, where others have an id. The
 * category becomes a part of requests, so only a known one counts.
 */
export function readPlace(id: string | undefined, categoryText = '', name = ''): SearchLocation | null {
  const category = isKnownCategory(categoryText) ? categoryText : undefined
  const [latitude, longitude] = (id ?? '').split(',').map(Number)
  const isPoint = category === 'others' && Number.isFinite(latitude) && Number.isFinite(longitude)
  if (isPoint) return { name, category, latitude, longitude }
  return id || name ? { id, name, category } : null
}
