import { bookedStays } from '../stays/records'
import { firstFreeDay, type FlexibleStay } from './rules'
import type { Room } from './types'

/** Returns the first day from which one of the rooms is free for the whole stay. */
export const firstFreeDayIn = (rooms: Room[], stay: FlexibleStay) =>
  rooms
    .map(room => firstFreeDay(stay, room, bookedStays(room)))
    .filter(day => day !== undefined)
    .sort()[0]
