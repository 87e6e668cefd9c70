import type { Sheets } from '@/components/overlays/RumoraSwipeModal'

interface Visit {
  rpmReservationId: string
  minDate: string
  maxDate: string
  hotelGenId: string
}

interface AirConditioner {
  id: string
  unit_location: string
}

export interface ServicesSheets {
  RequestCleaning: { data: Visit & { cleaningCountAvailable: number }; onSuccess?: () => void }
  RequestTungau: { data: Visit & { roomType: string }; onSuccess?: () => void }
  PurchaseServiceAC: {
    data: { rpmReservationId: string; price: number; totalAC: number; serviceACCount: number }
    onPurchase: (quantity: number) => void
  }
  RequestServiceAC: {
    data: Visit & { serviceACCount: number; serviceACRoomList?: AirConditioner[] }
    onSuccess?: () => void
    onPurchaseServiceACPoint: () => void
  }
}

export const servicesSheets: Sheets<keyof ServicesSheets> = {}
