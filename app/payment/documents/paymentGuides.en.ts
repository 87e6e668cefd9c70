/**
 * An empty table whose type sets the keys for the Indonesian one.
 */
export const paymentGuides = {} as const
