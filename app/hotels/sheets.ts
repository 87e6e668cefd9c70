import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { Day } from '@/core/time/day'
import type { NetworkDetails } from '@/stays/shared/hotel/types'

export interface HotelsSheets {
  ExpediaPriceDetail: {
    data: {
      flagAPI: NetworkDetails
      numberOfNights: number
      /** The number of adults. Children are not counted. */
      numberOfGuests: number
      /** In rupiah, including taxes and fees. */
      total: number
      accommodationName: string
      searchTerm: string
      formattedCheckinDate: Day
      formattedCheckoutDate: Day
    }
  }
}

export const hotelsSheets: Sheets<keyof HotelsSheets> = {
  ExpediaPriceDetail: lazySheet(() => import('./rooms/ExpediaPriceDetail')),
}

declare module '@/components/overlays/RumoraSwipeModal' {
  interface SheetContents extends HotelsSheets {}
}
