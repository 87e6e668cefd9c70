import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { StayDurationType } from '@/search/types'

export interface PromotionsSheets {
  PromotionSortFilterModal: {
    data: { stayDurationType: StayDurationType }
    onSuccess?: (filter: {
      sortType: string
      selectedPrice: [lowest: number, highest: number]
      selectedProvider: string
      selectedSellType: string
    }) => void
  }
}

export const promotionsSheets: Sheets<keyof PromotionsSheets> = {}
