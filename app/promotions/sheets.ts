import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { StayDurationType } from '@/core/constants'

import type { HomeChoices } from './types'

export interface PromotionsSheets {
  PromotionSortFilterModal: {
    data: { stayDurationType: StayDurationType }
    onSuccess?: (choices: HomeChoices) => void
  }
}

export const promotionsSheets: Sheets<keyof PromotionsSheets> = {
  PromotionSortFilterModal: lazySheet(() => import('./homes/PromotionSortFilterModal')),
}

declare module '@/components/overlays/RumoraSwipeModal' {
  interface SheetContents extends PromotionsSheets {}
}
