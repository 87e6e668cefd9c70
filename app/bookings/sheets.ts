import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { Day } from '@/core/day'
import type { StayDurationType } from '@/search/types'

export interface BookingsSheets {
  EditTime: {
    data: {
      selectedTime: string | null
      formattedCheckinDate: Day
      stayDurationType: StayDurationType
      editTimeFor: 'checkinTime' | 'checkoutTime'
    }
    onSuccess?: (time?: string) => void
  }
  SelectBankAccountDeposit: object
  AddBooking: { onSuccess?: () => void }
  /** Reports the rating that it was opened with. */
  BookingReview: { data: { rating?: number; roomBoy?: string }; onSuccess?: (rating: number) => void }
  ReportRoomboy: { onSuccess?: (rating: number) => void }
  ExtendModal: { data: { latestCheckOutDate: Day }; onSuccess?: () => void }
  Information: { html: string }
}

export const bookingsSheets: Sheets<keyof BookingsSheets> = {
  Information: lazySheet(() => import('./components/Information')),
}
