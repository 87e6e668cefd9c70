import type { CertificatePins } from './types'

/** Browsers do not allow apps to pin certificates. */
export const certificatePins: CertificatePins = undefined
