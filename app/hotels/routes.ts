import { tracked } from '@/components/TrackingPerformance'
import { UnbuiltScreen } from '@/components/UnbuiltScreen'
import type { Screens } from '@/core/navigation'
import type { PropertyPageParams } from '@/property/routes'

export type HotelsRoutes = { expediaAccommodationDetailScreen: PropertyPageParams | undefined }

export const hotelsScreens: Screens<keyof HotelsRoutes> = {
  expediaAccommodationDetailScreen: {
    screen: UnbuiltScreen,
    layout: tracked('ExpediaAccommodationDetailScreenPerformance'),
  },
}
