import { useEffect } from 'react'

import { IS_ANDROID, OS } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { attribution } from '@/platform/attribution'
import { getPushToken } from '@/platform/pushToken'

const { DEV_KEY, APP_ID } = envConfig.APPSFLYER

/** Starts the attribution service, which finds out which ad campaign led to the installation. */
export function AppsFlyerController() {
  useEffect(() => {
    attribution.initialize({
      devKey: DEV_KEY,
      appId: OS === 'ios' ? APP_ID : 'id.rumora.app',
      isDebug: envConfig.CURR_ENV === 'DEV',
    })
    if (IS_ANDROID) getPushToken().then(attribution.setUninstallToken, () => undefined)
  }, [])

  return null
}
