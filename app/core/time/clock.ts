import { createListeners } from '../listeners'
import { addDays, dayOf, minuteOf } from './day'

/** The minute of the day after which nobody can check in any more: nine in the evening. */
const LAST_CHECK_IN_MINUTE = 21 * 60

/** The range of plausible times. Any other time from the server is an error, or is in seconds. */
const EARLIEST_PLAUSIBLE = Date.UTC(2020)
const LATEST_PLAUSIBLE = Date.UTC(2120)

/** Milliseconds by which the server's time is ahead of the device's. */
let ahead = 0
const listeners = createListeners()

/**
 * The server's time, once it is known. Deadlines and "today" depend on it, because a phone's own clock may be wrong.
 */
export const clock = {
  now: () => Date.now() + ahead,
  /** The current day in Jakarta. */
  today: () => dayOf(clock.now()),
  /** The hour of the day in Jakarta, from 0 to 23. */
  hour: () => Math.floor(minuteOf(clock.now()) / 60),
  /** The earliest day on which a stay can begin. */
  firstCheckIn: () => (minuteOf(clock.now()) > LAST_CHECK_IN_MINUTE ? addDays(clock.today(), 1) : clock.today()),
  /** Sets the clock, unless the value is implausible. */
  setTo(serverTime: number) {
    if (!(serverTime >= EARLIEST_PLAUSIBLE && serverTime <= LATEST_PLAUSIBLE)) return
    ahead = serverTime - Date.now()
    listeners.call()
  },
  /** Calls back whenever the clock has been set, until the returned function is called. */
  onSet: listeners.add,
}
