import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'

export interface BookingSheets {
  CouponDetail: { data: { code: string; tnc?: string[] } }
}

export const bookingSheets: Sheets<keyof BookingSheets> = {
  CouponDetail: lazySheet(() => import('./coupons/CouponDetailModal')),
}

declare module '@/components/overlays/RumoraSwipeModal' {
  interface SheetContents extends BookingSheets {}
}
