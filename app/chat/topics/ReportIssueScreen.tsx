import { withAccount } from '@/account/shared/withAccount'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { requestChatIssue } from '../topicActions'
import { TopicList } from './TopicList'

/** A list of issues to report. Selecting one opens a chat about it, or returns to the chat that needs a new topic. */
export default function ReportIssueScreen({ route }: ScreenProps<'issue'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const chatIssue = useAppSelector(state => state.persistedReducer.chatIssue)

  function open(chatTemplateId: string) {
    const { onPressIssue } = route.params ?? {}
    if (onPressIssue) onPressIssue({ chatTemplateId })
    else NavigationService.navigate('chat', { chatTemplateId })
  }

  return (
    <TopicList
      title={t('talkToUs.report')}
      greeting={t('talkToUs.topicIssue')}
      topics={chatIssue}
      load={() => dispatch(requestChatIssue())}
      onPress={({ _id }) => dispatch(withAccount(() => open(_id)))}
    />
  )
}
