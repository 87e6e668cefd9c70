import { lazyScreen } from '@/components/lazyScreen'
import { tracked } from '@/components/TrackingPerformance'
import type { Screens } from '@/core/navigation'
import { byHome, type PropertyPageParams } from '@/property/routes'

export type HotelsRoutes = { expediaAccommodationDetailScreen: PropertyPageParams | undefined }

export const hotelsScreens: Screens<keyof HotelsRoutes> = {
  expediaAccommodationDetailScreen: {
    screen: lazyScreen(() => import('./page/ExpediaAccommodationDetailScreen')),
    layout: tracked('ExpediaAccommodationDetailScreenPerformance'),
    ...byHome,
  },
}

declare module '@/core/navigation' {
  interface AllRoutes extends HotelsRoutes {}
}
