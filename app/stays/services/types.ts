import type { Day } from '@/core/day'

/** The time of a visit. */
export interface Visit {
  scheduleDate: Day
  /** As the backend writes it: "10:00". */
  scheduleTime: string
}

/** A visit for any service, with photos of what was done. */
export interface ServiceVisit extends Visit {
  title?: string
  roomType?: string
  /** "Done" afterwards. */
  status?: string
  type?: string
  photos?: { imageUrl: string; uploadTime?: string }[]
}

export interface CleaningData {
  /** The remaining points, one for each visit. */
  cleaningCount: number
  cleaningSchedule: Visit[]
}

export interface ServiceACData {
  serviceACCount: number
  serviceACSchedule: Visit[]
  /** Air conditioners of the home, at least one. */
  totalAC: number
  serviceACRoomList: AirConditioner[]
}

export interface AirConditioner {
  id: string | number
  unit_location?: string
}

/** The members of a purchase that describe the service. */
interface ServiceItem {
  pmsItemId?: string
  name?: string
  description?: string
  monthlyGeneralTaskNotification?: number
  subCategory?: string
  generalTaskType?: string
  generalTaskMonthlyRecurringDay?: number
}

/** Mite treatments for one kind of home. */
export interface MiteOffer {
  /** "1BR", "2BR" or "3BR". */
  roomType: string
  /** Visits that are left. */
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
  /** Points that one purchase gives. */
  generalTaskCleaningQuantity?: number
  item?: ServiceItem
  /** Air conditioners that points can be bought for. */
  totalAC?: number
  /** Internet packages. */
  subItem?: InternetPackage[]
}

export interface InternetPackage extends Omit<InStayService, 'subItem'> {
  monthlyDetail?: { price?: number; count?: number; total?: number }
  dailyDetail?: { price?: number; count?: number; total?: number }
  /** 1 once it is rented. */
  is_rent_modem?: number
}

export interface AddOnPurchase {
  totalQuantity?: number
  selectedAddOn: ServiceItem & { totalPrice?: number; generalTaskCleaningQuantity?: number }
  /** Only for a mite treatment. */
  roomType?: string
  rpmReservationId: string
}
