import { isAvailableAsync, requestReview } from 'expo-store-review'

import { APP_STORE_URL, IS_ANDROID } from '@/core/constants'

import { openOutside } from '../otherApps'
import type { OpenAppStore, RateInStore } from './types'

/** Opens the address without `canOpenURL`, which on Android can say no although there is a store. */
export const openAppStore: OpenAppStore = async () => void (await openOutside(APP_STORE_URL))

const openStorePage = () => openOutside(IS_ANDROID ? APP_STORE_URL : `${APP_STORE_URL}?action=write-review`)

/** Shows the system's rating dialog. Where there is none, or it fails, the page in the store opens. */
export const rateInStore: RateInStore = async () => {
  if (!(await isAvailableAsync())) return openStorePage()
  return requestReview().then(() => true, openStorePage)
}
