export const tnc = {} as const
