import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'

export interface CheckoutSheets {
  OrderDetail: object
  OrderDetailExpedia: object
  RealtyCheckUnit: { onSuccess?: (choice: 'book' | 'showing') => void }
  PopupBookingForSomeoneElse: object
}

export const checkoutSheets: Sheets<keyof CheckoutSheets> = {
  OrderDetail: lazySheet(() => import('./order/OrderDetailScreen')),
  OrderDetailExpedia: lazySheet(() => import('./order/OrderDetailExpediaScreen')),
  RealtyCheckUnit: lazySheet(() => import('./guest/RealtyCheckUnitModal')),
  PopupBookingForSomeoneElse: lazySheet(() => import('./guest/PopupBookingForSomeoneElse')),
}

declare module '@/components/overlays/RumoraSwipeModal' {
  interface SheetContents extends CheckoutSheets {}
}
