import { useEffect } from 'react'

import { IS_ANDROID, OS } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { attribution } from '@/platform/attribution'
import { getPushToken } from '@/platform/pushToken'

const APPSFLYER = {
  DEV_KEY: envConfig.APPSFLYER.DEV_KEY,
  APP_ID: OS === 'ios' ? envConfig.APPSFLYER.APP_ID : 'id.rumora.app',
}

/** Starts the attribution service, which finds out which ad campaign led to the installation. */
export function AppsFlyerController() {
  useEffect(() => {
    const { DEV_KEY: devKey, APP_ID: appId } = APPSFLYER
    attribution.initialize({ devKey, appId, isDebug: envConfig.CURR_ENV === 'DEV' })
    if (IS_ANDROID) getPushToken().then(attribution.setUninstallToken, () => undefined)
  }, [])

  return null
}
