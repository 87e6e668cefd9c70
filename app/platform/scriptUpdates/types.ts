export interface DownloadProgress {
  receivedBytes: number
  totalBytes: number
}

export interface ScriptUpdate {
  /** Whether the app must not be used without it. */
  isMandatory: boolean
  /** Afterwards the update runs from the next start on. */
  download: (onProgress?: (progress: DownloadProgress) => void) => Promise<void>
}

/** New scripts for the installed app, without a new version from the store. Every operation may fail. */
export interface ScriptUpdates {
  /** The label of the running update. Undefined for the scripts of the installation. */
  getLabel: () => Promise<string | undefined>
  /** Looks for an update. Returns nothing when the app is up to date. */
  check: (signal?: AbortSignal) => Promise<ScriptUpdate | undefined>
  /** Restarts the app with the downloaded update. */
  restart: () => Promise<void>
}
