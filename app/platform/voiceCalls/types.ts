/** "pending" until somebody answers. */
export type CallStatus = 'pending' | 'established' | 'connected' | 'reconnecting' | 'ended'

export type AudioDevice = 'EARPIECE' | 'SPEAKERPHONE' | 'WIRED_HEADSET' | 'BLUETOOTH'

interface CallUser {
  userId: string
  nickname?: string
  profileUrl?: string
}

/** What the service reports about a call. */
export interface CallProperties {
  callId: string
  isVideoCall?: boolean
  /** Whether the user of this device calls or is called. */
  role?: 'caller' | 'callee'
  caller?: CallUser
  callee?: CallUser
  remoteUser?: CallUser
  isLocalAudioEnabled?: boolean
  isRemoteAudioEnabled?: boolean
  /** Milliseconds since somebody has answered. */
  duration?: number
  /** Such as "DECLINED", once it has ended. */
  endResult?: string
  availableAudioDevices?: AudioDevice[]
}

export interface Call extends CallProperties {
  status: CallStatus
  /** When somebody has answered, by the app's clock. */
  startedAt?: number
  audioDevice?: AudioDevice
}
