import { isAvailableAsync, requestReview } from 'expo-store-review'

import { APP_STORE_URL, IS_ANDROID } from '@/core/constants'

import { openOutside } from '../otherApps'
import type { OpenAppStore, RateInStore } from './types'

/** Without asking first: Android does not tell every install whether there is a store. */
export const openAppStore: OpenAppStore = async () => void (await openOutside(APP_STORE_URL))

const openStorePage = () => openOutside(IS_ANDROID ? APP_STORE_URL : `${APP_STORE_URL}?action=write-review`)

/** The system's own question stays in the app; where there is none, or it fails, the store's page opens. */
export const rateInStore: RateInStore = async () => {
  if (!(await isAvailableAsync())) return openStorePage()
  return requestReview().then(() => true, openStorePage)
}
