import type { Day } from '@/core/day'

/** An add-on of the booking screen, or a service during the stay. */
export interface Service {
  _id: string
  code: string
  pmsItemId: string
  name: string
  description: { en: string; id: string }
  /** Rupiah. */
  price: number
  /** Visits that one purchase gives. */
  points: number
  /** Paid for each day, month or year of the stay. */
  recurring: boolean
  monthlyGeneralTaskNotification: number
  item: { name: string; generalTaskType: string; subCategory: string; generalTaskMonthlyRecurringDay: number }
  /** Packages, with their prices for a month and a day. */
  subItem?: Package[]
}

export interface Package {
  _id: string
  name: string
  month: number
  day: number
}

export type MiteRoom = '1BR' | '2BR' | '3BR'

/** The in-stay services of one reservation. */
export interface Care {
  cleaning: Visits
  ac: Visits & { units: { id: string; unit_location: string }[] }
  mites: { roomType: MiteRoom; left: number }[]
  miteVisits: Visit[]
  /** The id of the package that was bought, or "included". */
  internet?: string
}

interface Visits {
  /** Visits left, and those that were asked for. */
  points: number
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

/** A bill, a purchase of services or what a repair costs: each is paid on a page of the same kind. */
export interface Charge {
  _id: string
  /** The code of the order. */
  order: string
  kind: 'bill' | 'purchase' | 'work'
  note: string
  totalAmount: number
  dueDate: Day
  paid: boolean
  /** Carried out when it is paid. */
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

export interface WorkOrder {
  id: string
  wo_no: string
  /** The code of the order. */
  order: string
  remark: string
  wo_status: 'New' | 'Scheduled' | 'Assigned' | 'Completed' | 'Cancelled'
  /** The time of a visit. */
  at?: number
  engineerName: string
  /** The id of what it costs. */
  charge?: string
}
