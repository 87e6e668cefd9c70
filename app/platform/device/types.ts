export interface Device {
  /** "1.0.0" */
  version: string
  buildNumber: number
  bundleId: string
  /** What it is sold or built as: "Pixel 7", "SM-A546E". Apple's tell no more than "iPhone" or "iPad". */
  model?: string
  /** The maker's own name for the hardware: "panther", "a54x". Only Android tells it. */
  hardwareId?: string
  /** The language that the device is set to: "id_ID", "en-US". */
  locale: () => string
  getUniqueId: () => Promise<string>
  /** What pages are told about the device and its browser. */
  getUserAgent: () => Promise<string>
  /** The IPv4 address on its present network. */
  getIpAddress: () => Promise<string | undefined>
}
