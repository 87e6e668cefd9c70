import type { RequestTracking } from './types'

export const requestTracking: RequestTracking = () => undefined
