export const hotelsTexts = {} as const
