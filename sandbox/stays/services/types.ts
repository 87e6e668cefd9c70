import type { Day } from '@/core/time/day'

import type { BilingualText } from '../../core/language'

/** An add-on to a booking, or a service that can be ordered during a stay. */
export interface Service {
  _id: string
  code: string
  pmsItemId: string
  name: string
  description: BilingualText
  /** In rupiah. */
  price: number
  /** The number of visits that the price includes. */
  points: number
  /** Whether the price is due for each month or year, and not only once for the whole stay. */
  recurring: boolean
  monthlyGeneralTaskNotification: number
  item: { name: string; generalTaskType: string; subCategory: string; generalTaskMonthlyRecurringDay: number }
  /** The packages to choose from. */
  subItem?: Package[]
}

export interface Package {
  _id: string
  name: string
  /** The price for a month. */
  month: number
  /** The price for a day. */
  day: number
}

export type MiteRoom = '1BR' | '2BR' | '3BR'

/** The services that belong to a stay, and their visits. */
export interface Care {
  cleaning: Visits
  ac: Visits & { units: { id: string; place: BilingualText }[] }
  mites: { roomType: MiteRoom; left: number }[]
  miteVisits: Visit[]
  /** The id of the internet package that the guest has bought. */
  internet?: string
}

interface Visits {
  /** The number of visits that can still be booked. */
  points: number
  /** The number of visits that have been booked. */
  used: number
  visits: Visit[]
}

export interface Visit {
  scheduleDate: Day
  scheduleTime: string
  status: 'Scheduled' | 'Done'
  roomType?: MiteRoom
  photos: number
}

/** An amount that is due during a stay: a bill, a purchase of services, or the cost of a repair. */
export interface Charge {
  _id: string
  /** The `genId` of the order. */
  order: string
  kind: 'bill' | 'purchase' | 'work'
  note: string
  totalAmount: number
  dueDate: Day
  paid: boolean
  /** What the guest gets when the charge is paid. */
  purchase?: Purchase
}

export interface Purchase {
  /** The code of the service. */
  service: string
  quantity: number
  roomType?: MiteRoom
  /** The id of the package. */
  package?: string
}

/** A repair in a home. */
export interface WorkOrder {
  id: string
  wo_no: string
  /** The `genId` of the order. */
  order: string
  remark: string
  wo_status: 'New' | 'Scheduled' | 'Assigned' | 'Completed' | 'Cancelled'
  /** When the engineer comes, in Unix milliseconds. */
  at?: number
  engineerName: string
  /** The id of the charge for the repair. */
  charge?: string
}
