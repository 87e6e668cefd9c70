interface CallKitOptions {
  appName: string
  hasVideo: boolean
  maximumCallGroups: string
  maximumCallsPerCallGroup: string
  isInRecentCalls: boolean
  ringtone: string
}

/** Lets iPhones show calls like their own. The bridge to them comes with the kit of the hosted service. */
export const setupCallKit = (bridge: { setup: (options: CallKitOptions) => void }) =>
  bridge.setup({
    appName: 'Rumora',
    hasVideo: false,
    maximumCallGroups: '1',
    maximumCallsPerCallGroup: '1',
    isInRecentCalls: true,
    ringtone: 'ringing.mp3',
  })
