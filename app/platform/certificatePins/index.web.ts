import type { CertificatePins } from './types'

/** A browser checks certificates by itself. */
export const certificatePins: CertificatePins = undefined
