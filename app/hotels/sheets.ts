import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { Day } from '@/core/day'

export interface HotelsSheets {
  ExpediaPriceDetail: {
    data: {
      flagAPI: object
      numberOfNights: number
      numberOfGuests: number
      total: number
      accommodationName: string
      searchTerm: string
      formattedCheckinDate: Day
      formattedCheckoutDate: Day
    }
  }
}

export const hotelsSheets: Sheets<keyof HotelsSheets> = {}
