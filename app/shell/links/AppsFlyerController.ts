import { useEffect } from 'react'

import { Layout } from '@/components/looks/StyleConstants'
import { envConfig } from '@/core/environment'
import { attribution } from '@/platform/attribution'
import { getPushToken } from '@/platform/pushToken'

const { DEV_KEY, APP_ID } = envConfig.APPSFLYER

/** Starts the attribution service, which finds out which ad campaign led to the installation. */
export function AppsFlyerController() {
  useEffect(() => {
    attribution.initialize({
      devKey: DEV_KEY,
      appId: Layout.isIOS ? APP_ID : 'id.rumora.app',
      isDebug: envConfig.CURR_ENV === 'DEV',
    })
    if (Layout.isAndroid) getPushToken().then(attribution.setUninstallToken, () => undefined)
  }, [])

  return null
}
