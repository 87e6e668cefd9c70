import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { StayDurationType } from '@/search/types'

import type { HomeChoices } from './types'

export interface PromotionsSheets {
  PromotionSortFilterModal: {
    data: { stayDurationType: StayDurationType }
    onSuccess?: (choices: HomeChoices) => void
  }
}

export const promotionsSheets: Sheets<keyof PromotionsSheets> = {
  PromotionSortFilterModal: lazySheet(() => import('./components/PromotionSortFilterModal')),
}
