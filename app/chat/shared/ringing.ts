import { AppState } from 'react-native'

import { i18n } from '@/core/texts/i18n'
import { notifications } from '@/platform/notifications'
import { AppLogger, voiceCalls, type Call } from '@/platform/voiceCalls'

import { dataOfCall } from '../calls/callData'
import { openDialer } from '../calls/openDialer'

/** Starts watching all calls. Incoming calls ring, and running calls have a notification. */
export function followCalls() {
  const known = new Set<string>()
  return voiceCalls.onChange(() => {
    for (const call of voiceCalls.ongoing()) {
      if (known.has(call.callId)) continue
      known.add(call.callId)
      if (call.role === 'caller' || call.status !== 'pending') showWhileItLasts(call)
      else startRingingWithNotification(call)
    }
  })
}

/** Rings for an incoming call, or declines it if another call is running. */
function startRingingWithNotification(call: Call) {
  const { callId } = call
  if (voiceCalls.ongoing().length > 1) return voiceCalls.end(callId)
  if (AppState.currentState === 'active') {
    openDialer(callId)
    return showWhileItLasts(call)
  }
  return showWhileItLasts(call, () =>
    notifications.show({
      ...noteOf(call, 'call.from'),
      channel: 'call',
      buttons: [
        { id: 'decline', title: i18n.t('call.decline') },
        { id: 'accept', title: i18n.t('call.accept'), opensApp: true },
      ],
    }),
  )
}

/** Shows a notification for ending the call, from the moment it is answered until it has ended. */
function showWhileItLasts({ callId }: Call, showRinging?: () => Promise<unknown>) {
  let isShown = false
  // The steps run one after the other, so that no notification appears after it was dismissed.
  let shown = Promise.resolve(showRinging?.()).catch(() => undefined)
  const then = (step: () => Promise<unknown>) => (shown = shown.then(step).catch(() => undefined))

  const stop = voiceCalls.onChange(follow)
  follow()

  function follow() {
    const call = voiceCalls.getCall(callId)
    if (!call || call.status === 'pending') return
    if (call.status === 'ended') {
      stop()
      if (call.role === 'callee') AppLogger.debug('[onRinging/onEnded] add to call history manager')
      void then(() => notifications.dismiss(callId))
    } else if (!isShown) {
      isShown = true
      void then(() =>
        notifications.show({
          ...noteOf(call, 'call.with'),
          channel: call.role === 'caller' ? 'call' : 'default',
          buttons: [{ id: 'decline', title: i18n.t('call.end') }],
        }),
      )
    }
  }
}

function noteOf({ callId, isVideoCall, remoteUser }: Call, title: 'call.from' | 'call.with') {
  const kind = i18n.t(isVideoCall ? 'call.video' : 'call.voice')
  return {
    id: callId,
    title: i18n.t(title, { kind, name: remoteUser?.nickname || i18n.t('call.unknown') }),
    data: dataOfCall(callId),
    isLasting: true,
    hiddenOn: 'dialer',
  }
}
