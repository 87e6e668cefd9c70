import { useEffect } from 'react'

import { Layout } from '@/components/looks/StyleConstants'
import { envConfig } from '@/core/environment'
import { useAppDispatch } from '@/core/state/redux'
import { attribution } from '@/platform/attribution'
import { getPushToken } from '@/platform/pushToken'

import { askForTracking } from '../start/askForTracking'

const { DEV_KEY, APP_ID } = envConfig.APPSFLYER

/**
 * Asks for permission to track the user, and then starts the attribution service, which finds out which ad campaign led
 * to the installation.
 */
export function AppsFlyerController() {
  const dispatch = useAppDispatch()

  useEffect(() => {
    void dispatch(askForTracking()).then(() =>
      attribution.initialize({
        devKey: DEV_KEY,
        appId: Layout.isIOS ? APP_ID : 'id.rumora.app',
        isDebug: envConfig.CURR_ENV === 'DEV',
      }),
    )
    if (Layout.isAndroid) getPushToken().then(attribution.setUninstallToken, () => undefined)
  }, [dispatch])

  return null
}
