import { bookedStays } from '../stays/records'
import { firstFreeDay, type StartWish } from './rules'
import type { Room } from './types'

/** The first day on which a stay fits into one of the rooms. */
export const firstFreeDayIn = (rooms: Room[], wish: StartWish) =>
  rooms
    .map(room => firstFreeDay(wish, room, bookedStays(room)))
    .filter(day => day !== undefined)
    .sort()[0]
