/** The length of the shortest password, in letters. */
export const MIN_PASSWORD = 8
