export const servicesTexts = {} as const
