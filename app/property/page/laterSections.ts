import { Fragment } from 'react'

import { lazyScreen } from '@/components/lazyScreen'

// Far down the page, so their code comes when one gets there.
export const NearbyAccommodations = lazyScreen(
  async () => ({ default: (await import('./sections/NearbyAccommodations')).NearbyAccommodations }),
  Fragment,
)
export const NearbyBuildings = lazyScreen(
  async () => ({ default: (await import('./sections/NearbyBuildings')).NearbyBuildings }),
  Fragment,
)
