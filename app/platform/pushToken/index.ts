import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications'

import type { GetPushToken, OnNewPushToken } from './types'

let lastToken: string | undefined

export const getPushToken: GetPushToken = async () => (lastToken = String((await getDevicePushTokenAsync()).data))

export const onNewPushToken: OnNewPushToken = listener => {
  // The listener is also called for the token that `getPushToken` requested.
  const subscription = addPushTokenListener(({ data }) => {
    if (lastToken !== undefined && data !== lastToken) listener()
  })
  return () => subscription.remove()
}
