export const propertyRules = {} as const
