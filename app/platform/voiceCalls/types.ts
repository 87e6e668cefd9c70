/** A call is "pending" until it is answered. */
export type CallStatus = 'pending' | 'established' | 'connected' | 'reconnecting' | 'ended'

export type AudioDevice = 'EARPIECE' | 'SPEAKERPHONE' | 'WIRED_HEADSET' | 'BLUETOOTH'

interface CallUser {
  userId: string
  nickname?: string
  profileUrl?: string
}

/** The data that the service sends about a call. */
export interface CallProperties {
  callId: string
  isVideoCall?: boolean
  /** The role of this device's user. */
  role?: 'caller' | 'callee'
  caller?: CallUser
  callee?: CallUser
  remoteUser?: CallUser
  isLocalAudioEnabled?: boolean
  isRemoteAudioEnabled?: boolean
  /** Milliseconds since the call was answered. */
  duration?: number
  /** The reason why the call has ended, such as "DECLINED". */
  endResult?: string
  availableAudioDevices?: AudioDevice[]
}

export interface Call extends CallProperties {
  status: CallStatus
  /** The time at which the call was answered, as a timestamp of the app's `clock`. */
  startedAt?: number
  audioDevice?: AudioDevice
}
