import { createListeners } from '../listeners'
import { addDays, dayOf, minuteOf } from './day'

/** Guests can check in until 21:00. The time is given in minutes since midnight. */
const LAST_CHECK_IN_MINUTE = 21 * 60

/**
 * A server time that is not between 2020 and 2120 is ignored, because it is wrong or in seconds instead of
 * milliseconds.
 */
const EARLIEST_PLAUSIBLE = Date.UTC(2020)
const LATEST_PLAUSIBLE = Date.UTC(2120)

/** The server's time minus the device's time, in milliseconds. */
let ahead = 0
const listeners = createListeners()

/**
 * The current time according to the server. Until the server has responded, it is the time of the device, which can be
 * wrong.
 */
export const clock = {
  now: () => Date.now() + ahead,
  /** The current day in Jakarta. */
  today: () => dayOf(clock.now()),
  /** The hour of the day in Jakarta, from 0 to 23. */
  hour: () => Math.floor(minuteOf(clock.now()) / 60),
  /** The earliest day on which a stay can begin. */
  firstCheckIn: () => (minuteOf(clock.now()) > LAST_CHECK_IN_MINUTE ? addDays(clock.today(), 1) : clock.today()),
  /** Sets the clock to a time in Unix milliseconds. An implausible time is ignored. */
  setTo(serverTime: number) {
    if (!(serverTime >= EARLIEST_PLAUSIBLE && serverTime <= LATEST_PLAUSIBLE)) return
    ahead = serverTime - Date.now()
    listeners.call()
  },
  /** Calls back whenever the clock has been set. Returns a function that removes the callback. */
  onSet: listeners.add,
}
