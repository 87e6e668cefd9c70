export interface Device {
  /** "1.0.0" */
  version: string
  buildNumber: number
  bundleId: string
  /** The model: "iPhone 13", "Pixel 7", "SM-A546E". Browsers on Apple's devices only tell "iPhone". */
  model?: string
  /** The maker's own name for the hardware: "iPhone14,5", "panther", "a54x". Browsers do not tell it. */
  hardwareId?: string
  /** The language that the device is set to: "id_ID", "en-US". */
  locale: () => string
  getUniqueId: () => Promise<string>
  /** The user agent of the device. */
  getUserAgent: () => Promise<string>
  /** The IPv4 address on its present network. */
  getIpAddress: () => Promise<string | undefined>
}
