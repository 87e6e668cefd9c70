import { Fragment } from 'react'

import { lazyScreen } from '@/components/lazyScreen'

// Sections far down the page, whose code is loaded when the user gets there.
export const NearbyAccommodations = lazyScreen(
  async () => ({ default: (await import('./sections/NearbyAccommodations')).NearbyAccommodations }),
  Fragment,
)
export const NearbyBuildings = lazyScreen(
  async () => ({ default: (await import('./sections/NearbyBuildings')).NearbyBuildings }),
  Fragment,
)
