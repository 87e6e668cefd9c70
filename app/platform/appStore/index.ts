import { Linking } from 'react-native'

import { APP_STORE_URL, IS_ANDROID } from '@/core/constants'

import { openOutside } from '../otherApps'
import type { OpenAppStore, RateInStore } from './types'

export const openAppStore: OpenAppStore = async () => {
  if (await Linking.canOpenURL(APP_STORE_URL)) await Linking.openURL(APP_STORE_URL)
}

// Open end: the question of the system itself, which stays in the app, comes before the store.
export const rateInStore: RateInStore = () =>
  openOutside(IS_ANDROID ? APP_STORE_URL : `${APP_STORE_URL}?action=write-review`)
