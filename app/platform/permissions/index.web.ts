import type { RequestPermissions } from './types'

/** A browser wants to be asked at the moment of need only. */
export const requestPermissions: RequestPermissions = () => Promise.resolve()
