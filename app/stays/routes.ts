import { forBooker } from '@/account/shared/forUser'
import { lazyScreen } from '@/components/lazyScreen'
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
  bookingDetail: StayParams & { type: BookingKind; scrollToAddon?: boolean; fromScreen?: 'payment' }
  bookingHistoryDetail: StayParams
  bookingCheckIn: { bookingGenId: string; onClose?: () => void }
  cicilanRumoraDetail: Omit<StayParams, 'isModal'>
  ExtendBookings: { extendData: ExtendableBooking[]; onExtend: (chosen: ExtendableBooking[]) => void }
}

/** These screens open again by the id in their address. */
const ofBooking = { options: fromRight, address: 'query', layout: forBooker } as const

export const bookingsRoutes: Screens<keyof BookingsRoutes> = {
  bookingDetail: {
    screen: lazyScreen(() => import('./page/BookingDetailScreen')),
    ...ofBooking,
    // After a payment a swipe would lead back into it.
    options: { ...fromRight, gestureEnabled: false },
  },
  bookingHistoryDetail: { screen: lazyScreen(() => import('./page/BookingHistoryDetailScreen')), ...ofBooking },
  bookingCheckIn: { screen: lazyScreen(() => import('./checkIn/BookingCheckInScreen')), ...ofBooking },
  cicilanRumoraDetail: { screen: lazyScreen(() => import('./bills/InstallmentSaleDetailScreen')), ...ofBooking },
  ExtendBookings: { screen: lazyScreen(() => import('./extend/ExtendBookings')) },
}

export const bookingsTab = {
  screen: lazyScreen(() => import('./list/MyBookingsScreen')),
  label: 'tab.myBookings',
  icon: 'receipt',
  testLabel: 'mybookings-tab',
} as const

declare module '@/core/navigation' {
  interface AllRoutes extends BookingsRoutes {}
}
