import type { Sheets } from '@/components/overlays/RumoraSwipeModal'

export interface BookingSheets {
  CouponDetail: { data: { code: string; tnc?: string[] } }
}

export const bookingSheets: Sheets<keyof BookingSheets> = {}
