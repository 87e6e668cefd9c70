import { createListeners } from '../listeners'
import { addDays, dayOf, minuteOf } from './day'

/** The last minute of the day in which guests can check in: 21:00. */
const LAST_CHECK_IN_MINUTE = 21 * 60

/** Earlier and much later server times are ignored. They are errors, or in seconds instead of milliseconds. */
const EARLIEST_PLAUSIBLE = Date.UTC(2020)
const LATEST_PLAUSIBLE = Date.UTC(2120)

/** Milliseconds by which the server's time is ahead of the device's. */
let ahead = 0
const listeners = createListeners()

/**
 * The current time according to the server, or to the device until the server has responded. Deadlines and "today"
 * depend on it, because the clock of a phone can be wrong.
 */
export const clock = {
  now: () => Date.now() + ahead,
  /** The current day in Jakarta. */
  today: () => dayOf(clock.now()),
  /** The hour of the day in Jakarta, from 0 to 23. */
  hour: () => Math.floor(minuteOf(clock.now()) / 60),
  /** The earliest day on which a stay can begin. */
  firstCheckIn: () => (minuteOf(clock.now()) > LAST_CHECK_IN_MINUTE ? addDays(clock.today(), 1) : clock.today()),
  /** Sets the clock, unless the time is implausible. `serverTime` is in Unix milliseconds. */
  setTo(serverTime: number) {
    if (!(serverTime >= EARLIEST_PLAUSIBLE && serverTime <= LATEST_PLAUSIBLE)) return
    ahead = serverTime - Date.now()
    listeners.call()
  },
  /** Calls back whenever the clock has been set. Returns a function that removes the callback. */
  onSet: listeners.add,
}
