import type { PinCertificates } from './types'

/** A browser checks certificates by itself. */
export const pinCertificates: PinCertificates = undefined
