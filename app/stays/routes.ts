import { forBooker } from '@/account/shared/forUser'
import { lazyScreen } from '@/components/lazyScreen'
import { fromRight, type Screens } from '@/core/navigation'
import type { ExtendableBooking } from '@/property/types'

import type { BookingKind } from './types'

export type BookingsRoutes = {
  /** Call `bookingPage` to create these parameters. */
  bookingDetail: {
    id: string
    type: BookingKind
    /** Whether the page scrolls to the services. */
    scrollToAddon?: boolean
    /** "payment" makes the back button open the list of bookings in place of the finished payment. */
    fromScreen?: 'payment'
    /** Replaces the normal action of the back button. */
    onClose?: () => void
  }
  bookingHistoryDetail: { id: string }
  bookingCheckIn: { bookingGenId: string }
  cicilanRumoraDetail: { id: string }
  addOnServices: { id: string; type: BookingKind }
  maintenanceRequest: { bookingGenId: string }
  ExtendBookings: { extendData: ExtendableBooking[]; onExtend: (chosen: ExtendableBooking[]) => void }
  privyConf: {
    isModal?: boolean
    isReady?: boolean
    onClose?: () => void
    handleContactCSPrivy: () => void
    handlePrivyOtherAccount: () => void
    handleRegisterPrivy: () => void
    handleRefresh: () => void
  }
  privyOption: {
    isModal?: boolean
    title?: string
    onClose?: () => void
    handleRegisterPrivy: () => void
    handleSignInPrivy: () => void
  }
}

/** The options of screens that find their booking by the id in the URL. */
const bookingScreen = { options: fromRight, urlParams: 'query', layout: forBooker } as const

export const bookingsRoutes: Screens<keyof BookingsRoutes> = {
  bookingDetail: {
    screen: lazyScreen(() => import('./page/BookingDetailScreen')),
    ...bookingScreen,
    // Swiping back would return to the finished payment.
    options: { ...fromRight, gestureEnabled: false },
  },
  bookingHistoryDetail: { screen: lazyScreen(() => import('./page/BookingHistoryDetailScreen')), ...bookingScreen },
  bookingCheckIn: { screen: lazyScreen(() => import('./checkIn/BookingCheckInScreen')), ...bookingScreen },
  cicilanRumoraDetail: { screen: lazyScreen(() => import('./bills/InstallmentSaleDetailScreen')), ...bookingScreen },
  addOnServices: { screen: lazyScreen(() => import('./services/AddOnServicesScreen')), ...bookingScreen },
  maintenanceRequest: { screen: lazyScreen(() => import('./repairs/MaintenanceRequestScreen')), ...bookingScreen },
  ExtendBookings: { screen: lazyScreen(() => import('./extend/ExtendBookings')) },
  privyConf: { screen: lazyScreen(() => import('./contract/PrivyConfScreen')), options: fromRight },
  privyOption: { screen: lazyScreen(() => import('./contract/PrivyOptionScreen')) },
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
