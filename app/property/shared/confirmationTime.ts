/** How many hours a host normally has to confirm a booking. */
export const MAX_DURATION_MANUAL_CONFIRMATION = 24

/** The hour of the day by which a host has to confirm a booking that begins on the same day. */
export const MAX_HOUR_MANUAL_CONFIRMATION = 13

/** The minimum number of hours that a host has to confirm a booking. */
export const BASE_DURATION_MANUAL_CONFIRMATION = 2

/** Returns how many hours a host has to confirm a booking that is made at `hour` and begins on the same day. */
export const hoursLeftToday = (hour: number) =>
  Math.max(BASE_DURATION_MANUAL_CONFIRMATION, MAX_HOUR_MANUAL_CONFIRMATION - hour)
