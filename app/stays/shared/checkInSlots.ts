import { MAX_CHECK_IN_TIME, MIN_CHECK_IN_TIME } from '@/core/constants'
import type { CheckinRange } from '@/property/types'

/** All times are in minutes since midnight. */
const STEP = 30
/** Minutes of notice that the staff needs before an arrival. Late in the evening none is needed. */
const NOTICE = 120
const LATE = 22 * 60
const EARLIEST = minutesOf(MIN_CHECK_IN_TIME.SUDDEN_BOOK)
const LATEST = minutesOf(MAX_CHECK_IN_TIME.SUDDEN_BOOK)

export interface CheckInSlot {
  /** "HH:mm" */
  value: string
  disabled: boolean
}

/** The possible arrival times: every half hour within the hours of the building. */
export function checkInSlots(hours?: CheckinRange | null, now?: number): CheckInSlot[] {
  const { buildingCheckinStartTime: opening, buildingCheckinEndTime: closing } = hours ?? {}
  const opensAt = opening ? minutesOf(opening) : EARLIEST
  const start = opensAt >= EARLIEST + STEP ? opensAt : EARLIEST
  const end = closing ? Math.min(minutesOf(closing), LATEST) : LATEST
  // Opening hours that end before they begin are a mistake.
  const slots = start <= end ? slotsBetween(start, end) : slotsBetween(EARLIEST, LATEST)
  return slots.map(slot => ({ value: clockTimeOf(slot), disabled: now !== undefined && isTooLate(slot, now) }))
}

/** Every half hour from one time to another, as in "07:00" to "11:00". */
export const halfHours = (from: string, to: string) => slotsBetween(minutesOf(from), minutesOf(to)).map(clockTimeOf)

const slotsBetween = (start: number, end: number) =>
  Array.from({ length: Math.floor((end - start) / STEP) + 1 }, (_, index) => start + index * STEP)

const isTooLate = (slot: number, now: number) => now + (slot < LATE ? NOTICE : 0) >= slot

function minutesOf(time: string): number {
  const [hour, minute] = time.split(':').map(Number)
  return (hour ?? 0) * 60 + (minute ?? 0)
}

const clockTimeOf = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map(part => String(part).padStart(2, '0')).join(':')
