import { weekdayOf, type Day } from '@/core/time/day'

import { Refused } from '../../core/route'
import type { Property, StayType } from '../../property/types'
import type { Care, MiteRoom, Purchase, Service, Visit } from './types'

/** The codes of the services that are carried out in visits. */
export const visitKinds = ['cleaning', 'ac', 'mites'] as const
export type VisitKind = (typeof visitKinds)[number]

const SLOTS = ['10:00', '13:00']
const SUNDAY = 0

/** Returns the times at which a visit can still be booked on a day. There are no visits on Sundays. */
export const freeSlots = (day: Day, booked: Visit[]) =>
  weekdayOf(day) === SUNDAY
    ? []
    : SLOTS.filter(time => !booked.some(visit => visit.scheduleDate === day && visit.scheduleTime === time))

export const visitsOf = (care: Care, kind: VisitKind) => (kind === 'mites' ? care.miteVisits : care[kind].visits)

const miteRooms = ['1BR', '1BR', '2BR', '3BR'] as const

/** Returns the services of a new booking, for which no visits have been ordered yet. */
export const newCare = ({ unitType }: Pick<Property, 'unitType'>, overrides: Partial<Care> = {}): Care => ({
  cleaning: { points: 0, used: 0, visits: [] },
  ac: { points: 0, used: 0, visits: [], units: [] },
  mites: [{ roomType: miteRooms[unitType] ?? '3BR', left: 0 }],
  miteVisits: [],
  ...overrides,
})

export interface VisitRequest {
  kind: VisitKind
  day: Day
  time: string
  /** The number of air conditioners to clean. */
  units?: number
  /** The size of the home. Only set for mite treatments. */
  roomType?: MiteRoom
}

/** Deducts the points for a visit. Returns false if there are not enough points. */
export function spendPoints(care: Care, { kind, units = 1, roomType }: VisitRequest): boolean {
  if (kind === 'mites') {
    const room = care.mites.find(entry => entry.roomType === roomType)
    if (!room || room.left < 1) return false
    room.left--
    return true
  }
  const cost = kind === 'ac' ? units : 1
  if (cost < 1 || care[kind].points < cost) return false
  care[kind].points -= cost
  care[kind].used += cost
  return true
}

/** A year of mite treatments costs this many times the monthly price. */
const MONTHS_FOR_A_YEAR = 10

export const yearlyRate = ({ price }: Pick<Service, 'price'>) => MONTHS_FOR_A_YEAR * price

export function visitsPrice(service: Pick<Service, 'code' | 'price'>, quantity: number, stay: StayType): number {
  if (service.code === 'mites' && stay === 'yearly') return yearlyRate(service)
  return service.code === 'ac' ? service.price * quantity : service.price
}

type Delivery = (care: Care, purchase: Purchase, points: number) => void

/** What each service adds to a stay once the guest has paid for it. */
const deliveries: Partial<Record<string, Delivery>> = {
  cleaning: (care, _, points) => void (care.cleaning.points += points),
  ac: (care, { quantity }) => void (care.ac.points += quantity),
  mites(care, { roomType }) {
    if (!roomType) throw new Refused('A mite treatment needs a room type')
    const room = care.mites.find(entry => entry.roomType === roomType)
    if (room) room.left++
    else care.mites.push({ roomType, left: 1 })
  },
  internet: (care, { package: chosen }) => void (care.internet = chosen),
}

/** Returns what a service adds to a stay. Refuses a service that cannot be ordered during a stay. */
export function deliveryOf(service: string): Delivery {
  const delivery = deliveries[service]
  if (!delivery) throw new Refused(`The sandbox does not deliver "${service}" yet: add it to stays/services/care.ts`)
  return delivery
}
