/** How many hours a host has at most to confirm a booking. */
export const MAX_DURATION_MANUAL_CONFIRMATION = 24

/** The hour by which a host has to confirm a booking on its check-in day. */
export const MAX_HOUR_MANUAL_CONFIRMATION = 13

/** How many hours a host has at least to confirm a booking. */
export const BASE_DURATION_MANUAL_CONFIRMATION = 2

/** Returns how many hours a host has to confirm a booking that is made on its check-in day, at this hour. */
export const hoursLeftToday = (hour: number) =>
  Math.max(BASE_DURATION_MANUAL_CONFIRMATION, MAX_HOUR_MANUAL_CONFIRMATION - hour)
