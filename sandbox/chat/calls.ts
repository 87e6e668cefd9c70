import { users, type User } from '../account/records'
import { clock, later } from '../core/clock'
import { collection, findOne } from '../core/collection'
import { event } from '../core/events'
import { idOf } from '../core/id'
import { greet, listen, tell } from '../core/live'
import { codeIn, flag, oneOf, record, text } from '../core/schema'
import { settings } from '../core/settings'
import { staff, staffReply } from '../stays/staff'
import { chatUser } from './channels'

/** A voice call between a user and a staff member. */
interface VoiceCall {
  callId: string
  /** The `genId` of the user. */
  user: string
  /** The id of the staff member. */
  opsId: string
  /** Whether the staff member has called the user. */
  isIncoming: boolean
  state: 'ringing' | 'established' | 'connected' | 'ended'
  establishedAt?: number
  isMuted: boolean
  isStaffMuted: boolean
  endResult: string
}

/** The latest call is last. */
const calls = collection<VoiceCall>('calls', () => [], 'callId')

/** The time until a staff member picks up, in milliseconds. */
const ANSWER_TIME = 2000
/** The time after which an unanswered call ends, in milliseconds. */
const RINGING_TIME = 30_000
/** The time from picking up until the call is connected, in milliseconds. */
const CONNECTING_TIME = 300

function callReply(call: VoiceCall) {
  const { userId, nickname, profileUrl } = chatUser(findOne(users, { genId: call.user }))
  const { opsId, staffName, staffPhoto } = staffReply(findOne(staff, { opsId: call.opsId }), '')
  const user = { userId, nickname, profileUrl }
  const host = { userId: opsId, nickname: staffName, profileUrl: staffPhoto }
  return {
    callId: call.callId,
    isVideoCall: false,
    role: call.isIncoming ? 'callee' : 'caller',
    caller: call.isIncoming ? host : user,
    callee: call.isIncoming ? user : host,
    remoteUser: host,
    isLocalAudioEnabled: !call.isMuted,
    isRemoteAudioEnabled: !call.isStaffMuted,
    duration: call.establishedAt === undefined ? 0 : clock.now() - call.establishedAt,
    endResult: call.endResult,
    availableAudioDevices: ['EARPIECE', 'SPEAKERPHONE'],
  }
}

const messageOf = (call: VoiceCall, name: string = call.state) => ({ type: 'call', event: name, call: callReply(call) })
const tellApp = (call: VoiceCall, name?: string) => tell(messageOf(call, name), call.user)

/** Returns a list with the user's latest call, or an empty list if there is none. */
const lastCall = (user: string) => calls.filter(call => call.user === user).slice(-1)

// Apps get the state of the latest call when they connect, because they may have missed a change.
greet(user => lastCall(user).map(call => messageOf(call)))

function startRinging(user: string, opsId: string, isIncoming: boolean): VoiceCall {
  const call: VoiceCall = {
    callId: idOf('calls', `${user} ${calls.length}`),
    user,
    opsId,
    isIncoming,
    state: 'ringing',
    isMuted: false,
    isStaffMuted: false,
    endResult: 'NONE',
  }
  calls.push(call)
  tellApp(call)
  later(RINGING_TIME, () => call.state === 'ringing' && hangUp(call, 'NO_ANSWER'))
  return call
}

function pickUp(call: VoiceCall) {
  if (call.state !== 'ringing') return
  Object.assign(call, { state: 'established', establishedAt: clock.now() })
  tellApp(call)
  later(CONNECTING_TIME, () => {
    if (call.state !== 'established') return
    call.state = 'connected'
    tellApp(call)
  })
}

function hangUp(call: VoiceCall, endResult: string) {
  if (call.state === 'ended') return
  Object.assign(call, { state: 'ended', endResult })
  tellApp(call)
}

function dial(user: string, callee = '') {
  const called = staff.find(({ opsId }) => callee === `ops_${opsId}`)
  if (!called || settings.callAnswer === 'fail') return tell({ type: 'call', event: 'failed' }, user)
  const call = startRinging(user, called.opsId, false)
  if (settings.callAnswer === 'accept') later(ANSWER_TIME, () => pickUp(call))
  if (settings.callAnswer === 'decline') later(ANSWER_TIME, () => hangUp(call, 'DECLINED'))
}

function setMuted(call: VoiceCall, isMuted: boolean) {
  call.isMuted = isMuted
  tellApp(call, 'changed')
}

const message = record({
  do: oneOf('dial', 'accept', 'end', 'mute', 'unmute'),
  'callId?': text,
  'callee?': text,
})

listen('call', message, ({ do: act, callId, callee }, user) => {
  if (user === undefined) return undefined
  if (act === 'dial') return dial(user, callee)
  const call = calls.find(known => known.callId === callId && known.user === user && known.state !== 'ended')
  if (!call) return undefined
  if (act === 'accept') return pickUp(call)
  if (act !== 'end') return setMuted(call, act === 'mute')
  const isAnswered = call.state !== 'ringing'
  return hangUp(call, isAnswered ? 'COMPLETED' : call.isIncoming ? 'DECLINED' : 'CANCELED')
})

const ofUser = { user: codeIn<User>('users') }

/** A staff member calls the user, and the app gets a push message. */
event('call.ring', record({ ...ofUser, 'opsId?': text }), ({ user, opsId = 'rina' }) => {
  const { callId } = startRinging(user.genId, opsId, true)
  tell({ type: 'push', data: { sendbird_call: JSON.stringify({ callId }), message: 'Incoming call' } }, user.genId)
})

/** The staff member hangs up. */
event('call.end', record(ofUser), ({ user }) =>
  lastCall(user.genId).forEach(call => hangUp(call, call.state === 'ringing' ? 'CANCELED' : 'COMPLETED')),
)

event('call.muteStaff', record({ ...ofUser, on: flag }), ({ user, on }) =>
  lastCall(user.genId).forEach(call => {
    call.isStaffMuted = on
    tellApp(call, 'changed')
  }),
)
