import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'

export interface CheckoutSheets {
  OrderDetail: object
  OrderDetailExpedia: object
  RealtyCheckUnit: { onSuccess?: (choice: 'book' | 'showing') => void }
  PopupBookingForSomeoneElse: object
}

export const checkoutSheets: Sheets<keyof CheckoutSheets> = {
  OrderDetail: lazySheet(() => import('./components/OrderDetailScreen')),
  OrderDetailExpedia: lazySheet(() => import('./components/OrderDetailExpediaScreen')),
  RealtyCheckUnit: lazySheet(() => import('./components/RealtyCheckUnitModal')),
  PopupBookingForSomeoneElse: lazySheet(() => import('./components/PopupBookingForSomeoneElse')),
}
