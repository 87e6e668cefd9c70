import { useEffect } from 'react'

import { Layout } from '@/components/looks/StyleConstants'
import { envConfig } from '@/core/environment'
import { attribution } from '@/platform/attribution'
import { getPushToken } from '@/platform/pushToken'

const APPSFLYER = {
  DEV_KEY: envConfig.APPSFLYER.DEV_KEY,
  APP_ID: Layout.isIOS ? envConfig.APPSFLYER.APP_ID : 'id.rumora.app',
}

/** Starts the service that knows which campaign has brought an install. */
export function AppsFlyerController() {
  useEffect(() => {
    const { DEV_KEY: devKey, APP_ID: appId } = APPSFLYER
    attribution.initialize({ devKey, appId, isDebug: envConfig.CURR_ENV === 'DEV' })
    if (Layout.isAndroid) getPushToken().then(attribution.setUninstallToken, () => undefined)
  }, [])

  return null
}
