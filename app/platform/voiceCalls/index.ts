import { addToken, removeToken } from '../chat/hostedChat'
import { openLine } from '../live'
import type { NotificationData } from '../notifications/types'

interface Credential {
  userId: string
  accessToken: string
}

interface CallToken {
  type: 'fcm' | 'voip'
  value: string
}

let user: Credential | undefined
let line: ReturnType<typeof openLine> | undefined
const endedCalls = new Set<unknown>()

/** Only who is called needs a line. */
function connect() {
  line ??= openLine(user?.accessToken ?? '', ({ type, event, call }) => {
    if (type === 'call' && event === 'ended') endedCalls.add((call as { callId: string }).callId)
  })
  return line
}

/** Takes what a push message tells of a call. This client hears the rest on its line. */
const takePush: (data: NotificationData) => void = () => void connect()

/** Who is signed in to the voice-call service on this device, and the calls that reach it. */
export const voiceCalls = {
  currentUserId: () => user?.userId,
  authenticate(credential: Credential) {
    const isOther = user?.accessToken !== credential.accessToken
    user = credential
    if (line && isOther) {
      line.close()
      line = undefined
      connect()
    }
    return Promise.resolve()
  },
  deauthenticate() {
    user = undefined
    line?.close()
    line = undefined
    return Promise.resolve()
  },

  /** Calls reach this device by push messages also while the app is closed. */
  registerPushToken: ({ type, value }: CallToken) => addToken(user?.accessToken ?? '', { type, token: value }),
  unregisterPushToken: ({ type, value }: CallToken, accessToken: string) =>
    removeToken(accessToken, { type, token: value }),

  takePush,
  isEnded: (callId: string) => endedCalls.has(callId),
  accept: (callId: string) => connect().send({ type: 'call', do: 'accept', callId }),
  end: (callId: string) => connect().send({ type: 'call', do: 'end', callId }),
}
