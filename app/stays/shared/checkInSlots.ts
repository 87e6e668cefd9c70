import type { CheckinRange } from '@/property/types'

/** Minutes between two arrival times. */
const SLOT_LENGTH = 30

/** Minutes of notice that the staff needs before an arrival, except late in the evening. */
const STAFF_NOTICE = 120

// Times of the day, in minutes since midnight.
const LATE_EVENING = 22 * 60
const FIRST_ARRIVAL = minutesOf('15:00')
const LAST_ARRIVAL = minutesOf('23:59')

export interface CheckInSlot {
  /** "HH:mm" */
  value: string
  disabled: boolean
}

/**
 * Returns every half hour within the check-in hours of a building. Times that are too soon after `now` are disabled.
 * `now` is in minutes since midnight.
 */
export function checkInSlots(hours?: CheckinRange | null, now?: number): CheckInSlot[] {
  const { buildingCheckinStartTime: opening, buildingCheckinEndTime: closing } = hours ?? {}
  const opensAt = opening ? minutesOf(opening) : FIRST_ARRIVAL
  const start = opensAt >= FIRST_ARRIVAL + SLOT_LENGTH ? opensAt : FIRST_ARRIVAL
  const end = closing ? Math.min(minutesOf(closing), LAST_ARRIVAL) : LAST_ARRIVAL
  // Ignores check-in hours that end before they begin, which the backend can send.
  const slots = start <= end ? slotsBetween(start, end) : slotsBetween(FIRST_ARRIVAL, LAST_ARRIVAL)
  return slots.map(slot => ({ value: clockTimeOf(slot), disabled: now !== undefined && isTooLate(slot, now) }))
}

/** Returns every half hour from one time to another, including both: "07:00", "07:30", "08:00". */
export const halfHours = (from: string, to: string) => slotsBetween(minutesOf(from), minutesOf(to)).map(clockTimeOf)

const slotsBetween = (start: number, end: number) =>
  Array.from({ length: Math.floor((end - start) / SLOT_LENGTH) + 1 }, (_, index) => start + index * SLOT_LENGTH)

const isTooLate = (slot: number, now: number) => now + (slot < LATE_EVENING ? STAFF_NOTICE : 0) >= slot

function minutesOf(time: string): number {
  const [hour, minute] = time.split(':').map(Number)
  return (hour ?? 0) * 60 + (minute ?? 0)
}

const clockTimeOf = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map(part => String(part).padStart(2, '0')).join(':')
