import { bookedStays } from '../stays/records'
import { firstFreeDay, type StartWish } from './rules'
import type { Room } from './types'

/** Returns the first day from which one of the rooms is free for the whole stay. */
export const firstFreeDayIn = (rooms: Room[], wish: StartWish) =>
  rooms
    .map(room => firstFreeDay(wish, room, bookedStays(room)))
    .filter(day => day !== undefined)
    .sort()[0]
