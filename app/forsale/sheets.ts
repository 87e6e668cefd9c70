import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'

export interface ForSaleSheets {
  RequestShowingUnit: {
    /** The id of the home on the main backend, or the address of its page when the id is unknown. */
    propertyId?: string
    url?: string
    onSubmitCallback: (visitor: { name: string; phone: string; email: string }) => void
  }
}

export const forSaleSheets: Sheets<keyof ForSaleSheets> = {
  RequestShowingUnit: lazySheet(() => import('./page/RequestShowingUnit')),
}

declare module '@/components/overlays/RumoraSwipeModal' {
  interface SheetContents extends ForSaleSheets {}
}
