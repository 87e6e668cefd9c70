export const bookingsTexts = {} as const
