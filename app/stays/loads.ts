import { createLoad } from '@/core/state/load'

import type { CleaningData, SedotTungauData, ServiceACData, ServiceVisit } from './services/types'
import type { ActiveEntry, BookingDetail, Deposit, HistoryEntry, InstallmentSaleDetail, SaleEntry } from './types'

const slice = 'bookingReducer'

/** Loads the booking whose page is open. */
export const detailLoad = createLoad({
  slice,
  names: ['REQUEST_BOOKING_DETAIL_START', 'REQUEST_BOOKING_DETAIL_SUCCESS', 'REQUEST_BOOKING_DETAIL_FAILURE'],
  data: { bookingDetail: null as BookingDetail | null },
  loading: 'isLoading',
  error: 'bookingDetailError',
})

/** Loads the deposits of the booking whose page is open. */
export const depositLoad = createLoad({
  slice,
  names: [
    'REQUEST_DEPOSIT_BY_BOOKING_START',
    'REQUEST_DEPOSIT_BY_BOOKING_SUCCESS',
    'REQUEST_DEPOSIT_BY_BOOKING_FAILURE',
  ],
  data: { bookingDeposit: null as Deposit[] | null },
  loading: 'isRequestingBookingDeposit',
  error: 'bookingDepositError',
})

/** Loads the current bookings, and the homes that the guest buys in instalments. */
export const activeLoad = createLoad({
  slice,
  names: ['REQUEST_ACTIVE_BOOKING_START', 'REQUEST_ACTIVE_BOOKING_SUCCESS', 'REQUEST_ACTIVE_BOOKING_FAILURE'],
  data: {
    activeBooking: [] as ActiveEntry[],
    activeBookingPage: 0,
    totalActiveBookingPage: 0,
    installmentSaleBooking: [] as SaleEntry[],
  },
  loading: 'isLoadingActiveBooking',
  error: 'activeBookingError',
})

/** Loads the past stays. */
export const historyLoad = createLoad({
  slice,
  names: ['REQUEST_HISTORY_BOOKING_START', 'REQUEST_HISTORY_BOOKING_SUCCESS', 'REQUEST_HISTORY_BOOKING_FAILURE'],
  data: { historyBooking: [] as HistoryEntry[], historyBookingPage: 0, totalHistoryBookingPage: 0 },
  loading: 'isLoadingHistoryBooking',
  error: 'historyBookingError',
})

/** Loads the details of a home that the guest buys in instalments. */
export const saleLoad = createLoad({
  slice,
  names: [
    'REQUEST_INSTALLMENT_SALE_DETAIL_START',
    'REQUEST_INSTALLMENT_SALE_DETAIL_SUCCESS',
    'REQUEST_INSTALLMENT_SALE_DETAIL_FAILURE',
  ],
  data: { installmentSaleDetail: null as InstallmentSaleDetail | null },
  loading: 'isLoadingInstallmentSaleDetail',
  error: 'installmentSaleDetailError',
})

/** Loads the scheduled visits for all services of a stay. */
export const scheduleLoad = createLoad({
  slice,
  names: [
    'REQUEST_SERVICES_ADDON_SCHEDULE_START',
    'REQUEST_SERVICES_ADDON_SCHEDULE_SUCCESS',
    'REQUEST_SERVICES_ADDON_SCHEDULE_FAILURE',
  ],
  data: { servicesAddOnSchedule: [] as ServiceVisit[] },
  loading: 'isLoadingServicesAddOnSchedule',
  error: 'servicesAddOnScheduleError',
})

export const cleaningLoad = createLoad({
  slice,
  names: ['REQUEST_CLEANING_DATA_START', 'REQUEST_CLEANING_DATA_SUCCESS', 'REQUEST_CLEANING_DATA_FAILURE'],
  data: { cleaningAddOnData: null as CleaningData | null },
  loading: 'isRequestingCleaningCount',
  error: 'cleaningAddOnError',
})

/** Loads the offers and the scheduled visits for mite treatments. */
export const mitesLoad = createLoad({
  slice,
  names: ['REQUEST_TUNGAU_ADDON_DATA_START', 'REQUEST_TUNGAU_ADDON_DATA_SUCCESS', 'REQUEST_TUNGAU_ADDON_DATA_FAILURE'],
  data: { sedotTungauData: null as SedotTungauData | null },
  loading: 'isLoadingSedotTungau',
  error: 'sedotTungauError',
})

/** Loads the remaining points and the scheduled visits for cleaning air conditioners. */
export const acLoad = createLoad({
  slice,
  names: ['REQUEST_SERVICE_AC_DATA_START', 'REQUEST_SERVICE_AC_DATA_SUCCESS', 'REQUEST_SERVICE_AC_DATA_FAILURE'],
  data: { serviceACData: null as ServiceACData | null },
  loading: 'isLoadingServiceAC',
  error: 'serviceACError',
})
