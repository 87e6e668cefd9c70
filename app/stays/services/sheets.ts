import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { Day } from '@/core/day'

import type { ServiceACData } from './types'

interface Visit {
  rpmReservationId: string
  minDate: Day
  maxDate: Day
  hotelGenId: string
}

/** Runs when the visit is booked, whether or not the sheet is still open. */
interface Requested {
  onRequested: () => void
}

export interface ServicesSheets {
  RequestCleaning: { data: Visit & { cleaningCountAvailable: number } } & Requested
  RequestTungau: { data: Visit & { roomType: string; hotelId: string } } & Requested
  PurchaseServiceAC: {
    data: { price: number; totalAC: number; serviceACCount: number }
    onPurchase: (quantity: number) => void
  }
  RequestServiceAC: {
    data: Visit & { serviceACCount: number; serviceACRoomList?: ServiceACData['serviceACRoomList'] }
    onPurchaseServiceACPoint: () => void
  } & Requested
}

const visitSheets = () => import('./VisitSheets')

export const servicesSheets: Sheets<keyof ServicesSheets> = {
  RequestCleaning: lazySheet(async () => ({ default: (await visitSheets()).RequestCleaning })),
  RequestTungau: lazySheet(async () => ({ default: (await visitSheets()).RequestTungau })),
  PurchaseServiceAC: lazySheet(async () => ({ default: (await visitSheets()).PurchaseServiceAC })),
  RequestServiceAC: lazySheet(async () => ({ default: (await visitSheets()).RequestServiceAC })),
}

declare module '@/components/overlays/RumoraSwipeModal' {
  interface SheetContents extends ServicesSheets {}
}
