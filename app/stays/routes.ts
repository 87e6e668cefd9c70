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
  /** `tab` is the selected tab inside the screen. */
  maintenanceRequest: { bookingGenId: string; tab?: string }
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

/** The options of screens that find their booking by the id or the code in the URL. */
const byId = { options: fromRight, urlParams: ['id'], foundBy: 'id', layout: forBooker } as const
const byCode = { options: fromRight, urlParams: ['bookingGenId'], foundBy: 'bookingGenId', layout: forBooker } as const

export const bookingsRoutes: Screens<keyof BookingsRoutes> = {
  bookingDetail: {
    screen: lazyScreen(() => import('./page/BookingDetailScreen')),
    ...byId,
    urlParams: ['id', 'type', 'fromScreen'],
    // Swiping back would return to the finished payment.
    options: { ...fromRight, gestureEnabled: false },
  },
  bookingHistoryDetail: { screen: lazyScreen(() => import('./page/BookingHistoryDetailScreen')), ...byId },
  bookingCheckIn: { screen: lazyScreen(() => import('./checkIn/BookingCheckInScreen')), ...byCode },
  cicilanRumoraDetail: { screen: lazyScreen(() => import('./bills/InstallmentSaleDetailScreen')), ...byId },
  addOnServices: {
    screen: lazyScreen(() => import('./services/AddOnServicesScreen')),
    ...byId,
    urlParams: ['id', 'type'],
  },
  maintenanceRequest: {
    screen: lazyScreen(() => import('./repairs/MaintenanceRequestScreen')),
    ...byCode,
    urlParams: ['bookingGenId', 'tab'],
  },
  ExtendBookings: { screen: lazyScreen(() => import('./extend/ExtendBookings')) },
  privyConf: { screen: lazyScreen(() => import('./contract/PrivyConfScreen')), options: fromRight },
  privyOption: { screen: lazyScreen(() => import('./contract/PrivyOptionScreen')) },
}

export const bookingsTab = {
  screen: lazyScreen(() => import('./list/MyBookingsScreen')),
  label: 'tab.myBookings',
  icon: 'receipt',
  testLabel: 'mybookings-tab',
  urlParams: ['tab'],
} as const

declare module '@/core/navigation' {
  interface AllRoutes extends BookingsRoutes {}
}
