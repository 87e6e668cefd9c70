import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { Day } from '@/core/day'
import type { StayDurationType } from '@/search/types'

export interface BookingsSheets {
  EditTime: {
    data: {
      /** "HH:mm", and none before anything was saved. */
      selectedTime?: string
      formattedCheckinDate?: Day
      stayDurationType?: StayDurationType
      editTimeFor: 'checkinTime' | 'checkoutTime'
    }
    onSuccess?: (time?: string) => void
  }
  /** `depositType` is that of the card that it was opened from. */
  SelectBankAccountDeposit: { data: { bookingId: string; depositType?: 'refund' } }
  AddBooking: { onSuccess?: () => void }
  /** Reports the rating that it was opened with. */
  BookingReview: { data: { rating?: number; roomBoy?: string }; onSuccess?: (rating: number) => void }
  ReportRoomboy: { onSuccess?: (rating: number) => void }
  ExtendModal: { data: { latestCheckOutDate: Day }; onSuccess?: () => void }
  Information: { html: string }
}

export const bookingsSheets: Sheets<keyof BookingsSheets> = {
  SelectBankAccountDeposit: lazySheet(() => import('./components/SelectBankAccountDeposit')),
  ReportRoomboy: lazySheet(() => import('./components/ReportRoomboy')),
  ExtendModal: lazySheet(() => import('./components/ExtendModal')),
  EditTime: lazySheet(() => import('./components/EditCICOTime')),
  AddBooking: lazySheet(() => import('./components/AddBooking')),
  BookingReview: lazySheet(() => import('./components/BookingReview')),
  Information: lazySheet(() => import('./components/Information')),
}
