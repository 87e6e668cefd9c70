/** The hours in which a host has to answer. */
export const MAX_DURATION_MANUAL_CONFIRMATION = 24

/** The hour of the day by which a host has to answer when the guest arrives today. */
export const MAX_HOUR_MANUAL_CONFIRMATION = 13

/** The hours that a host has at least. */
export const BASE_DURATION_MANUAL_CONFIRMATION = 2

/** The hours that are left for a host whose guest arrives today. */
export const hoursLeftToday = (hour: number) =>
  Math.max(BASE_DURATION_MANUAL_CONFIRMATION, MAX_HOUR_MANUAL_CONFIRMATION - hour)
