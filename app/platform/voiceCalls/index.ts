import { createListeners } from '@/core/listeners'
import { clock } from '@/core/time/clock'
import { withinTime } from '@/core/time/withinTime'

import { addToken } from '../chat/hostedChat'
import { openLine, type LiveMessage } from '../live'
import type { NotificationData } from '../notifications/types'
import type { AudioDevice, Call, CallProperties, CallStatus } from './types'

export { AppLogger } from './AppLogger'
export { setupCallKit } from './callKit'
export type { AudioDevice, Call, CallStatus } from './types'

interface Credential {
  userId: string
  accessToken: string
}

interface CallToken {
  type: 'fcm' | 'voip'
  value: string
}

/** Milliseconds for which a call waits for a connection. */
const CONNECTION_TIME = 5000
/** Milliseconds for which it then waits for an answer of the service. */
const ANSWER_TIME = 10_000

let user: Credential | undefined
let line: ReturnType<typeof openLine> | undefined
/** Whether there is or was a call. Until then no connection is opened. */
let isNeeded = false
/** Messages that wait until the user is known. */
let unsaid: LiveMessage[] = []
/** The result of the call that is being dialled. */
let dialled: { callId?: string } | undefined
let isDialling = false

const calls = new Map<string, Call>()
const listeners = createListeners()

function connect() {
  isNeeded = true
  if (!user || line) return
  line = openLine(user.accessToken, hear, { purpose: 'calls', onOpen: listeners.call, onBreak: showBreak })
  for (const message of unsaid) line.send(message)
  unsaid = []
}

function disconnect() {
  line?.close()
  line = undefined
}

function say(act: 'dial' | 'accept' | 'end' | 'mute' | 'unmute', about: { callId: string } | { callee: string }) {
  const message = { type: 'call', do: act, ...about }
  connect()
  if (line) line.send(message)
  else unsaid.push(message)
}

const statuses: Partial<Record<string, CallStatus>> = {
  ringing: 'pending',
  established: 'established',
  connected: 'connected',
  ended: 'ended',
}

function hear({ type, event, call }: LiveMessage) {
  if (type !== 'call') return
  if (event === 'failed') dialled = {}
  else takeIn(call as CallProperties, statuses[String(event)])
  listeners.call()
}

/** Updates a call. One that has ended stays ended. */
function takeIn(properties: CallProperties, told: CallStatus | undefined) {
  const { callId, role, duration = 0, availableAudioDevices } = properties
  const known = calls.get(callId)
  if (known?.status === 'ended') return
  const status = told ?? known?.status ?? 'pending'
  if (!known && role === 'caller' && status === 'pending') {
    // `dial` has given up on this call.
    if (!isDialling) return say('end', { callId })
    dialled = { callId }
  }
  calls.set(callId, {
    audioDevice: availableAudioDevices?.[0],
    ...known,
    ...properties,
    status,
    startedAt: duration > 0 || status === 'established' ? clock.now() - duration : undefined,
  })
}

function change(callId: string, changes: Partial<Call>) {
  const call = calls.get(callId)
  if (!call || call.status === 'ended') return
  calls.set(callId, { ...call, ...changes })
  listeners.call()
}

/** Marks running calls as interrupted. The service sends their state once the connection is back. */
function showBreak() {
  for (const { callId, status } of ongoing()) if (status !== 'pending') change(callId, { status: 'reconnecting' })
}

const ongoing = () => [...calls.values()].filter(({ status }) => status !== 'ended')

/** Waits until `read` returns a value from the calls, or returns nothing after the time limit. */
async function readWithin<Value>(read: () => Value | undefined, limit: number): Promise<Value | undefined> {
  let stopListening = () => {}
  const reading = new Promise<Value>(resolve => {
    const look = () => {
      const value = read()
      if (value) resolve(value)
    }
    stopListening = listeners.add(look)
    look()
  })
  const value = await withinTime(reading, limit)
  stopListening()
  return value
}

/** Takes the data of a call from a push message. Everything else arrives over the live connection. */
const takePush: (data: NotificationData) => void = () => connect()

/** Who is signed in to the voice-call service on this device, and the calls from and to it. */
export const voiceCalls = {
  currentUserId: () => user?.userId,
  authenticate(credential: Credential) {
    if (user?.accessToken !== credential.accessToken) disconnect()
    user = credential
    if (isNeeded) connect()
    return Promise.resolve()
  },
  deauthenticate() {
    for (const { callId } of ongoing()) {
      say('end', { callId })
      change(callId, { status: 'ended', endResult: 'COMPLETED' })
    }
    disconnect()
    user = undefined
    isNeeded = false
    unsaid = []
    return Promise.resolve()
  },

  /** Calls reach this device by push messages also while the app is closed. */
  registerPushToken: ({ type, value }: CallToken) => addToken(user?.accessToken ?? '', { type, token: value }),

  takePush,

  /** Gives the new call, which rings now, or nothing when it can't be made. */
  async dial(callee: string): Promise<Call | undefined> {
    connect()
    if (!(await readWithin(() => line?.isOpen(), CONNECTION_TIME))) return undefined
    isDialling = true
    dialled = undefined
    say('dial', { callee })
    const outcome = await readWithin(() => dialled, ANSWER_TIME)
    isDialling = false
    return voiceCalls.getCall(outcome?.callId)
  },

  getCall: (callId = '') => calls.get(callId),
  /** Finds a call, even if this device has not received its data yet. */
  lookUp(callId: string): Promise<Call | undefined> {
    connect()
    return readWithin(() => calls.get(callId), CONNECTION_TIME)
  },
  ongoing,
  readWithin,
  isEnded: (callId: string) => calls.get(callId)?.status === 'ended',
  /** Calls back after every change of a call, until the returned function is called. */
  onChange: listeners.add,

  accept: (callId: string) => say('accept', { callId }),
  end(callId: string) {
    say('end', { callId })
    // Without a connection the service cannot confirm it.
    if (!line?.isOpen()) change(callId, { status: 'ended', endResult: 'CONNECTION_LOST' })
  },
  /** Asks the service to mute the call. The state of the call changes when it confirms. */
  setMuted: (callId: string, isMuted: boolean) => say(isMuted ? 'mute' : 'unmute', { callId }),
  selectAudioDevice: (callId: string, audioDevice: AudioDevice) => change(callId, { audioDevice }),
}
