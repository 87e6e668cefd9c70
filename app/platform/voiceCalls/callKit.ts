interface CallKitOptions {
  appName: string
  hasVideo: boolean
  maximumCallGroups: string
  maximumCallsPerCallGroup: string
  isInRecentCalls: boolean
  ringtone: string
}

/** Lets iPhones show the app's calls like phone calls. `bridge` is the native module of the calling service. */
export const setupCallKit = (bridge: { setup: (options: CallKitOptions) => void }) =>
  bridge.setup({
    appName: 'Rumora',
    hasVideo: false,
    maximumCallGroups: '1',
    maximumCallsPerCallGroup: '1',
    isInRecentCalls: true,
    ringtone: 'ringing.mp3',
  })
