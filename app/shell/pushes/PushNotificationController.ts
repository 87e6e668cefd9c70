import { useEffect } from 'react'

import { registerPushToken } from '@/account/actions'
import { sbRegisterPushToken } from '@/chat/shared/chatService'
import { APP_STATE } from '@/core/constants'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { notifications } from '@/platform/notifications'
import { onNewPushToken } from '@/platform/pushToken'

import { useReturnToFront } from '../start/useReturnToFront'
import { countMissedMessages, receiveMessage } from './pushMessages'

/**
 * Errors are ignored, because each affects only a single message or token, and the user cannot do anything about it.
 */
const ignore = () => undefined

/** Registers this device for push messages, and receives them. */
export function PushNotificationController() {
  const dispatch = useAppDispatch()
  // Until the app is running, it is unknown whether a user is signed in.
  const isRunning = useAppSelector(state => state.appReducer.appState === APP_STATE.RUNNING)

  useEffect(() => {
    if (!isRunning) return
    dispatch(countMissedMessages()).catch(ignore)
    notifications
      .askPermission()
      .then(() => dispatch(registerPushToken()))
      .catch(ignore)
  }, [isRunning, dispatch])

  useEffect(() => notifications.onMessage(data => void dispatch(receiveMessage(data)).catch(ignore)), [dispatch])

  useEffect(
    () =>
      onNewPushToken(() => {
        dispatch(registerPushToken()).catch(ignore)
        sbRegisterPushToken().catch(ignore)
      }),
    [dispatch],
  )

  useReturnToFront(() => dispatch(countMissedMessages()).catch(ignore))

  return null
}
