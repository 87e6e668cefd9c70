export const promotionsTexts = {} as const
