export const forSaleTexts = {} as const
