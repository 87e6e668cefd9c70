import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { StayDurationType } from '@/core/constants'
import type { Day } from '@/core/time/day'

import type { BookingRecord } from './types'

export interface BookingsSheets {
  EditTime: {
    data: {
      /** "HH:mm". Missing until a time has been saved. */
      selectedTime?: string
      formattedCheckinDate?: Day
      stayDurationType?: StayDurationType
      editTimeFor: 'checkinTime' | 'checkoutTime'
    }
    onSuccess?: (time?: string) => void
  }
  /** `depositType` is "refund" for a past stay. */
  SelectBankAccountDeposit: { data: { bookingId: string; depositType?: 'refund' } }
  AddBooking: { onSuccess?: () => void }
  /** `data.rating` is the initial rating. `onSuccess` receives it even if the guest has changed the stars. */
  BookingReview: { data: { rating?: number; roomBoy?: string }; onSuccess?: (rating: number) => void }
  ReportRoomboy: { booking: Pick<BookingRecord, '_id' | 'genId'>; onSuccess?: (rating: number) => void }
  ExtendModal: { data: { latestCheckOutDate: Day }; onSuccess?: () => void }
  Information: { html: string }
}

export const bookingsSheets: Sheets<keyof BookingsSheets> = {
  SelectBankAccountDeposit: lazySheet(() => import('./bills/SelectBankAccountDeposit')),
  ReportRoomboy: lazySheet(() => import('./staff/ReportRoomboy')),
  ExtendModal: lazySheet(() => import('./extend/ExtendModal')),
  EditTime: lazySheet(() => import('./checkIn/EditCICOTime')),
  AddBooking: lazySheet(() => import('./list/AddBooking')),
  BookingReview: lazySheet(() => import('./staff/BookingReview')),
  Information: lazySheet(() => import('./components/Information')),
}

declare module '@/components/overlays/RumoraSwipeModal' {
  interface SheetContents extends BookingsSheets {}
}
