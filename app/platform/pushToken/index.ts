import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications'

import type { GetPushToken, OnNewPushToken } from './types'

let known: string | undefined

export const getPushToken: GetPushToken = async () => (known = String((await getDevicePushTokenAsync()).data))

export const onNewPushToken: OnNewPushToken = listener => {
  // The listener is also called for the token that `getPushToken` requested.
  const subscription = addPushTokenListener(({ data }) => {
    if (known !== undefined && data !== known) listener()
  })
  return () => subscription.remove()
}
