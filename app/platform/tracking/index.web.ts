import type { RequestTracking } from './types'

export const requestTracking: RequestTracking = () => Promise.resolve()
