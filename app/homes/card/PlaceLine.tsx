import { RumoraText } from '@/components/RumoraText'

import type { ListingProperty } from '../types'

/** Shows the area and the building of a home: "Kuningan, Menara Kenanga". */
export function PlaceLine({ property: { area, building } }: { property: Pick<ListingProperty, 'area' | 'building'> }) {
  const places = [area?.name, building?.name].filter(Boolean)
  return places.length > 0 && <RumoraText numberOfLines={1}>{places.join(', ')}</RumoraText>
}
