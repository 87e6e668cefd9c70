import { Fragment } from 'react'

import { lazyScreen } from '@/components/lazyScreen'

// Sections far down the page. Their code is loaded when the user scrolls near them.
export const NearbyAccommodations = lazyScreen(
  async () => ({ default: (await import('./sections/NearbyAccommodations')).NearbyAccommodations }),
  Fragment,
)
export const NearbyBuildings = lazyScreen(
  async () => ({ default: (await import('./sections/NearbyBuildings')).NearbyBuildings }),
  Fragment,
)
