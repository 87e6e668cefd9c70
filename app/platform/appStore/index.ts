import { Linking } from 'react-native'

import { APP_STORE_URL } from '@/core/constants'

import type { OpenAppStore } from './types'

export const openAppStore: OpenAppStore = async () => {
  if (await Linking.canOpenURL(APP_STORE_URL)) await Linking.openURL(APP_STORE_URL)
}
