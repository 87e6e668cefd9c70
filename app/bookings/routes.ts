import { forUser } from '@/account/shared/forUser'
import { lazyScreen } from '@/components/lazyScreen'
import { UnbuiltScreen } from '@/components/UnbuiltScreen'
import { fromRight, type Screens } from '@/core/navigation'
import type { ExtendableBooking } from '@/property/types'

import type { BookingKind } from './types'

/** `onClose` takes the place of going back. */
interface StayParams {
  id: string
  isModal?: boolean
  onClose?: () => void
}

export type BookingsRoutes = {
  /** `bookingPage` makes them from what names a booking. */
  bookingDetail: StayParams & { type: BookingKind; scrollToAddon?: boolean }
  bookingHistoryDetail: StayParams
  bookingCheckIn: { bookingGenId: string; onClose?: () => void }
  cicilanRumoraDetail: Omit<StayParams, 'isModal'>
  ExtendBookings: { extendData: ExtendableBooking[]; onExtend: (chosen: ExtendableBooking[]) => void }
}

export const bookingsRoutes: Screens<keyof BookingsRoutes> = {
  bookingDetail: {
    screen: lazyScreen(() => import('./screens/BookingDetailScreen')),
    // After a payment a swipe would lead back into it.
    options: { ...fromRight, gestureEnabled: false },
    address: 'query',
    layout: forUser,
  },
  bookingHistoryDetail: { screen: UnbuiltScreen, options: fromRight },
  bookingCheckIn: {
    screen: lazyScreen(() => import('./screens/BookingCheckInScreen')),
    options: fromRight,
    address: 'query',
    layout: forUser,
  },
  cicilanRumoraDetail: { screen: UnbuiltScreen, options: fromRight },
  ExtendBookings: { screen: lazyScreen(() => import('./screens/ExtendBookings')) },
}

export const bookingsTab = {
  screen: lazyScreen(() => import('./screens/MyBookingsScreen')),
  label: 'tab.myBookings',
  icon: 'receipt',
  testLabel: 'mybookings-tab',
} as const
