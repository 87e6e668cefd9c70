export const propertyTexts = {} as const
