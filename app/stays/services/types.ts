import type { Day } from '@/core/time/day'

/** The day and the time of a visit. */
export interface Visit {
  scheduleDate: Day
  /** "HH:mm" */
  scheduleTime: string
}

/** A visit for a service. Once it is done, it can have photos of the work. */
export interface ServiceVisit extends Visit {
  title?: string
  roomType?: string
  /** "Done" after the visit. */
  status?: string
  type?: string
  photos?: { imageUrl: string; uploadTime?: string }[]
}

export interface CleaningData {
  /** The number of remaining points. Each visit costs one point. */
  cleaningCount: number
  cleaningSchedule: Visit[]
}

export interface ServiceACData {
  serviceACCount: number
  serviceACSchedule: Visit[]
  /** The number of air conditioners in the home, at least one. */
  totalAC: number
  serviceACRoomList: AirConditioner[]
}

export interface AirConditioner {
  id: string | number
  unit_location?: string
}

/** The fields that describe a service in an order. */
interface ServiceItem {
  pmsItemId?: string
  name?: string
  description?: string
  monthlyGeneralTaskNotification?: number
  subCategory?: string
  generalTaskType?: string
  generalTaskMonthlyRecurringDay?: number
}

/** A mite treatment for homes with a certain number of bedrooms. */
export interface MiteOffer {
  /** "1BR", "2BR" or "3BR". */
  roomType: string
  /** The number of paid visits that are left. */
  availableRequestCount?: number
  monthlyRate?: number
  yearlyRate?: number
  item?: ServiceItem
}

export interface SedotTungauData {
  items: MiteOffer[]
  schedule: ServiceVisit[]
}

/** A service that can be bought during a stay. */
export interface InStayService extends Omit<ServiceItem, 'generalTaskType' | 'subCategory'> {
  price?: number
  /** The number of points that the guest gets for one purchase. */
  generalTaskCleaningQuantity?: number
  item?: ServiceItem
  /** The number of air conditioners for which points can be bought. */
  totalAC?: number
  subItem?: InternetPackage[]
}

export interface InternetPackage extends Omit<InStayService, 'subItem'> {
  monthlyDetail?: { price?: number; count?: number; total?: number }
  dailyDetail?: { price?: number; count?: number; total?: number }
  /** 1 once the guest has rented the modem. */
  is_rent_modem?: number
}

export interface AddOnPurchase {
  totalQuantity?: number
  selectedAddOn: ServiceItem & { totalPrice?: number; generalTaskCleaningQuantity?: number }
  /** Only set for a mite treatment. */
  roomType?: string
  rpmReservationId: string
}
