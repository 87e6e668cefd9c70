/** Resolves when connections are checked against the pinned keys. Undefined on platforms that do not allow pinning. */
export type CertificatePins = Promise<void> | undefined
