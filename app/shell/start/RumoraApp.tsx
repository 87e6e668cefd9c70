import { NavigationContainer } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StatusBar } from 'react-native'

import { followOtherTabs } from '@/account/actions'
import { DropDownAlert } from '@/components/overlays/DropDownAlert'
import { Layers } from '@/components/overlays/Layers'
import { NoticeBar } from '@/components/overlays/NoticeBar'
import { RumoraActionsSheet } from '@/components/overlays/RumoraActionsSheet'
import { RumoraFloatingModal } from '@/components/overlays/RumoraFloatingModal'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { navigationRef } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { clock } from '@/core/time/clock'
import { useClock } from '@/core/time/useClock'
import { remoteConfig } from '@/platform/remoteConfig'
import { moveToPossibleDays } from '@/search/actions'

import { AppNavigation } from '../AppNavigation'
import { followRoute } from '../followRoute'
import { AppsFlyerController } from '../links/AppsFlyerController'
import { DeepLinkController } from '../links/DeepLinkController'
import { linking } from '../links/linking'
import { PushNotificationController } from '../pushes/PushNotificationController'
import { sheets } from '../sheets'
import { onTabsShown } from '../tabs/tabsShown'
import { CodePushController } from './CodePushController'
import { initialLoad } from './initialLoad'
import { NetworkController } from './NetworkController'
import { useReturnToFront } from './useReturnToFront'

export function RumoraApp() {
  const dispatch = useAppDispatch()
  const follow = () => dispatch(followRoute())
  const [isStarted, setIsStarted] = useState(false)

  useEffect(() => void remoteConfig.fetch().then(() => setIsStarted(true)), [])
  // Only listens after the start, because the system's permission dialogs also put the app in the background.
  useReturnToFront(() => dispatch(initialLoad()), isStarted)

  useEffect(() => dispatch(followOtherTabs()), [dispatch])

  useEffect(() => onTabsShown(() => dispatch(followRoute())), [dispatch])

  const today = useClock(clock.today)
  useEffect(() => dispatch(moveToPossibleDays()), [dispatch, today])

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      onReady={follow}
      onStateChange={follow}
      // Lets any screen open a tab by its name.
      navigationInChildEnabled
    >
      <StatusBar barStyle="light-content" />
      <NetworkController />
      <AppsFlyerController />
      <CodePushController />
      <DeepLinkController />
      <PushNotificationController />
      <NoticeBar />
      <Layers>
        <AppNavigation />
        <RumoraSwipeModal contents={sheets} />
        <RumoraActionsSheet />
        <RumoraFloatingModal />
      </Layers>
      <DropDownAlert />
    </NavigationContainer>
  )
}
