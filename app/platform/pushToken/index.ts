import { getDevicePushTokenAsync } from 'expo-notifications'

import type { GetPushToken } from './types'

export const getPushToken: GetPushToken = async () => String((await getDevicePushTokenAsync()).data)
