export interface DownloadProgress {
  receivedBytes: number
  totalBytes: number
}

export interface ScriptUpdate {
  /** The app must not be used without it. */
  isMandatory: boolean
  /** Afterwards the update runs from the next start on. */
  download: (onProgress?: (progress: DownloadProgress) => void) => Promise<void>
}

/** New scripts for the installed app, without a new version from the store. Every operation may fail. */
export interface ScriptUpdates {
  /** Names the update that runs; nothing while the app runs what it was installed with. */
  getLabel: () => Promise<string | undefined>
  /** Nothing when the app is up to date. The signal ends the question. */
  check: (signal?: AbortSignal) => Promise<ScriptUpdate | undefined>
  /** Starts the app anew, with what was downloaded. */
  restart: () => Promise<void>
}
