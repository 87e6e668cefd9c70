import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

import { RumoraSafeAreaView } from '@/account/shared/RumoraSafeAreaView'
import { RumoraTab, TabPage } from '@/components/buttons/RumoraTab'
import { Layout } from '@/components/looks/StyleConstants'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { requestUnClickedNotificationCount } from '../shared/inboxCount'
import { Notification } from './Notification'
import { TalkToUs } from './TalkToUs'

/** The main tab for support, with one page for getting help and one for campaign messages. */
export default function TalkToUsScreen({ route }: ScreenProps<'Talk to Us'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const count = useAppSelector(state => state.appReducer.unClickedNotificationCount)

  useEffect(() => {
    if (Layout.isIOS && isFocused) void dispatch(requestUnClickedNotificationCount())
  }, [isFocused, dispatch])

  return (
    <RumoraSafeAreaView>
      <RumoraTab
        selectedTab={route.params?.tab}
        onChangeTab={tab => NavigationService.setParams({ tab })}
        withoutOuterMargin
      >
        <TabPage id="talkToUs" title={t('talkToUs.tab1')} textStyle={titleStyle}>
          <TalkToUs />
        </TabPage>
        <TabPage id="notification" title={t('talkToUs.tab2', { count })} textStyle={titleStyle}>
          <Notification />
        </TabPage>
      </RumoraTab>
    </RumoraSafeAreaView>
  )
}

const titleStyle = { fontSize: 15 }
