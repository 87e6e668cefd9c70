import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { useRemoteConfig } from '@/platform/remoteConfig'

import { requestChatMenu } from '../topicActions'
import { TopicList } from './TopicList'

/** The categories of frequently asked questions. */
export default function AskAQuestionScreen() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const chatMenu = useAppSelector(state => state.persistedReducer.chatMenu)
  const isChatShown = useRemoteConfig('showChatCS')
  return (
    <TopicList
      title={t('talkToUs.faq')}
      greeting={isChatShown ? t('talkToUs.topicAsk') : undefined}
      topics={chatMenu}
      load={() => dispatch(requestChatMenu())}
      onPress={({ name, items }) => NavigationService.navigate('detailQuestion', { title: name, data: items })}
    />
  )
}
