import { createLoad } from '@/core/state/load'

import type { CleaningData, InStayService, SedotTungauData, ServiceACData, ServiceVisit, Visit } from './services/types'
import type { ActiveEntry, BookingDetail, Deposit, HistoryEntry, InstallmentSaleDetail, SaleEntry } from './types'

const slice = 'bookingReducer'

/** The open booking. */
export const detailLoad = createLoad({
  slice,
  names: ['REQUEST_BOOKING_DETAIL_START', 'REQUEST_BOOKING_DETAIL_SUCCESS', 'REQUEST_BOOKING_DETAIL_FAILURE'],
  data: { bookingDetail: null as BookingDetail | null },
  loading: 'isLoading',
  error: 'bookingDetailError',
})

/** The deposits of the open booking. */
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

/** The running bookings, and with their first page the homes that are paid off. The page is the last one that has come. */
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

/** The stays that are over. */
export const historyLoad = createLoad({
  slice,
  names: ['REQUEST_HISTORY_BOOKING_START', 'REQUEST_HISTORY_BOOKING_SUCCESS', 'REQUEST_HISTORY_BOOKING_FAILURE'],
  data: { historyBooking: [] as HistoryEntry[], historyBookingPage: 0, totalHistoryBookingPage: 0 },
  loading: 'isLoadingHistoryBooking',
  error: 'historyBookingError',
})

/** A home that is paid off. */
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

/** All visits to the open booking. */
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

/** Mite treatments. */
export const mitesLoad = createLoad({
  slice,
  names: ['REQUEST_TUNGAU_ADDON_DATA_START', 'REQUEST_TUNGAU_ADDON_DATA_SUCCESS', 'REQUEST_TUNGAU_ADDON_DATA_FAILURE'],
  data: { sedotTungauData: null as SedotTungauData | null },
  loading: 'isLoadingSedotTungau',
  error: 'sedotTungauError',
})

/** The cleaning of air conditioners. */
export const acLoad = createLoad({
  slice,
  names: ['REQUEST_SERVICE_AC_DATA_START', 'REQUEST_SERVICE_AC_DATA_SUCCESS', 'REQUEST_SERVICE_AC_DATA_FAILURE'],
  data: { serviceACData: null as ServiceACData | null },
  loading: 'isLoadingServiceAC',
  error: 'serviceACError',
})

// What follows is written under `followed`: the answer goes to whoever asks, and the slice only knows how it goes.

/** What can be bought during a stay; the slice keeps the first offer. */
export const addOnLoad = createLoad({
  slice,
  names: ['REQUEST_ADD_ON_BOOKING_START', 'REQUEST_ADD_ON_BOOKING_SUCCESS', 'REQUEST_ADD_ON_BOOKING_FAILURE'],
  data: { addOnBooking: undefined as InStayService | undefined },
  loading: 'isRequestingAddOn',
})

/** Who looks after a stay. */
export const opsLoad = createLoad({
  slice,
  names: ['REQUEST_OPS_DATA_START', 'REQUEST_OPS_DATA_SUCCESS', 'REQUEST_OPS_DATA_FAILURE'],
  data: {},
  loading: 'isLoadingOpsData',
})

/** The check-in at a partner's home. */
export const partnerCheckIn = createLoad({
  slice,
  names: ['REQUEST_CHECK_IN_START', 'REQUEST_CHECK_IN_SUCCESS', 'REQUEST_CHECK_IN_FAILURE'],
  data: {},
  loading: 'isRequestingCheckin',
})

export const cleaningPurchase = createLoad({
  slice,
  names: ['PURCHASE_CLEANING_POINT_START', 'PURCHASE_CLEANING_POINT_SUCCESS', 'PURCHASE_CLEANING_POINT_FAILURE'],
  data: {},
  loading: 'isPurchasingCleaningPoint',
})

export const mitesPurchase = createLoad({
  slice,
  names: ['PURCHASE_TUNGAU_POINT_START', 'PURCHASE_TUNGAU_POINT_SUCCESS', 'PURCHASE_TUNGAU_POINT_FAILURE'],
  data: {},
  loading: 'isPurchasingTungauPoint',
})

export const cleaningTimes = createLoad({
  slice,
  names: ['REQUEST_CLEANING_TIME_START', 'REQUEST_CLEANING_TIME_SUCCESS', 'REQUEST_CLEANING_TIME_FAILURE'],
  data: {},
  loading: 'isRequestingCleaningTime',
})

/** A visit, with the points that are left after it and all visits. */
export const cleaningVisit = createLoad({
  slice,
  names: ['REQUEST_CLEANING_START', 'REQUEST_CLEANING_SUCCESS', 'REQUEST_CLEANING_FAILURE'],
  data: { cleaningCount: undefined as number | undefined, cleaningSchedule: undefined as Visit[] | undefined },
  loading: 'isRequestingCleaning',
})
