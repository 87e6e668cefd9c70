/** Resolves once certificate pinning is set up. Undefined on platforms that do not allow pinning. */
export type CertificatePins = Promise<void> | undefined
