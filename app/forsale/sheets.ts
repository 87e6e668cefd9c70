import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'

export interface ForSaleSheets {
  RequestShowingUnit: {
    /** The id of the home on the main backend. If it is unknown, `url` identifies the home. */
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
