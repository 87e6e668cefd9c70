export interface Device {
  /** "1.0.0" */
  version: string
  buildNumber: number
  bundleId: string
  /** "SM-A546E"; other systems than Android say no more than "iPhone" or "browser". */
  model: string
  /** The language that the device is set to: "id_ID", "en-US". */
  locale: () => string
  getUniqueId: () => Promise<string>
  /** What pages are told about the device and its browser. */
  getUserAgent: () => Promise<string>
  /** The IPv4 address on its present network. */
  getIpAddress: () => Promise<string | undefined>
}
