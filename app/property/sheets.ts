import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'

export interface PropertySheets {
  ReportQuestionOrReview: { data: { from: 'reviews' | 'qna'; handleReport: () => void } }
  WishlistConfirmation: { data: { propertyImage: string; propertyName: string }; onSuccess?: () => void }
}

export const propertySheets: Sheets<keyof PropertySheets> = {
  ReportQuestionOrReview: lazySheet(() => import('./reviews/ReportQuestionOrReviewModal')),
  WishlistConfirmation: lazySheet(() => import('./wishlist/WishlistConfirmationModal')),
}

declare module '@/components/overlays/RumoraSwipeModal' {
  interface SheetContents extends PropertySheets {}
}
