export const rumoraPoint = {} as const
