/** Resolves when connections are checked against the pinned keys. Absent where the platform leaves no say in it. */
export type CertificatePins = Promise<void> | undefined
