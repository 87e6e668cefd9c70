import { lazyScreen } from '@/components/lazyScreen'
import { UnbuiltScreen } from '@/components/UnbuiltScreen'
import { fromRight, type Screens } from '@/core/navigation'
import type { ExtendableBooking } from '@/property/types'

import type { BookingRef, CheckinDetail } from './types'

export type BookingsRoutes = {
  /** `onClose` takes the place of going back, here and below. */
  bookingDetail: { data: BookingRef; isModal?: boolean; scrollToAddon?: boolean; onClose?: () => void }
  bookingHistoryDetail: { data: { _id: string }; isModal?: boolean; onClose?: () => void }
  bookingCheckIn: { data: CheckinDetail; onClose?: () => void }
  cicilanRumoraDetail: { data: { _id: string }; onClose?: () => void }
  ExtendBookings: { extendData: ExtendableBooking[]; onExtend: (chosen: ExtendableBooking[]) => void }
}

export const bookingsRoutes: Screens<keyof BookingsRoutes> = {
  bookingDetail: { screen: UnbuiltScreen, options: fromRight },
  bookingHistoryDetail: { screen: UnbuiltScreen, options: fromRight },
  bookingCheckIn: { screen: UnbuiltScreen, options: fromRight },
  cicilanRumoraDetail: { screen: UnbuiltScreen, options: fromRight },
  ExtendBookings: { screen: lazyScreen(() => import('./screens/ExtendBookings')) },
}

export const bookingsTab = {
  screen: UnbuiltScreen,
  label: 'tab.myBookings',
  icon: 'receipt',
  testLabel: 'mybookings-tab',
} as const
