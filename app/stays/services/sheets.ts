import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { Day } from '@/core/time/day'

import type { ServiceACData } from './types'

interface VisitRequest {
  rpmReservationId: string
  minDate: Day
  maxDate: Day
  hotelGenId: string
}

interface Requested {
  /** Called when the visit is booked, even if the sheet was closed meanwhile. */
  onRequested: () => void
}

export interface ServicesSheets {
  RequestCleaning: { data: VisitRequest & { cleaningCountAvailable: number } } & Requested
  RequestTungau: { data: VisitRequest & { roomType: string; hotelId: string } } & Requested
  PurchaseServiceAC: {
    data: { price: number; totalAC: number; serviceACCount: number }
    onPurchase: (quantity: number) => void
  }
  RequestServiceAC: {
    data: VisitRequest & { serviceACCount: number; serviceACRoomList?: ServiceACData['serviceACRoomList'] }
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
