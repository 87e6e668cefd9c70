/**
 * An empty table whose type sets the keys for the Indonesian texts.
 */
export const paymentTexts = {} as const
