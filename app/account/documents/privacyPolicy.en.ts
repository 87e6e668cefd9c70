export const privacyPolicy = {} as const
