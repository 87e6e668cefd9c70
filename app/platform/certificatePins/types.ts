/** Resolves when connections are checked against the pins. Absent where the platform has no say in it. */
export type PinCertificates = (() => Promise<void>) | undefined
