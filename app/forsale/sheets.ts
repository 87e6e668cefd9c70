import type { Sheets } from '@/components/overlays/RumoraSwipeModal'

export interface ForSaleSheets {
  RequestShowingUnit: {
    propertyId: string
    onSubmitCallback: (visitor: { name: string; phone: string; email: string }) => void
  }
}

export const forSaleSheets: Sheets<keyof ForSaleSheets> = {}
