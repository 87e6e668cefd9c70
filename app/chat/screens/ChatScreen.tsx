import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { FailureView } from '@/components/FailureView'
import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraList } from '@/components/lists/RumoraList'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import background from '@/images/chat/chat-background.svg'
import { Picture } from '@/platform/picture'

import * as chatActions from '../chatActions'
import { Message } from '../components/Message'
import { MessageInput } from '../components/MessageInput'
import { sbAdjustMessageList, type ShownMessage } from '../messageList'
import { useTalk } from '../useTalk'

/** The talk with the customer service. */
export default function ChatScreen({ route }: ScreenProps<'chat'>) {
  const { chatTemplateId, defaultTextMessage = '' } = route.params ?? {}
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [textMessage, setTextMessage] = useState('')
  const { channel, query, hasFailed, start } = useTalk(route.key, chatTemplateId, () =>
    setTextMessage(typed => typed || defaultTextMessage),
  )
  const url = channel?.url
  const { list: entries, error } = useAppSelector(state => state.chatReducer.chat)
  const userId = useAppSelector(state => state.userReducer.userChatData?.userId)
  const { messages } = sbAdjustMessageList(
    entries.filter(({ channelUrl }) => channelUrl === url),
    userId,
  )

  /** The other side hears only whether something is being written. */
  function write(text: string) {
    setTextMessage(text)
    if (url && (text === '') !== (textMessage === '')) dispatch(chatActions.tellTyping(url, text !== ''))
  }

  function send() {
    if (!url || textMessage === '') return
    write('')
    dispatch(chatActions.onSendButtonPress(url, textMessage))
  }

  const loadOlder = () => query && dispatch(chatActions.getPrevMessageList(query))

  return (
    <RumoraScreen
      header={<RumoraHeader title={t('chat.title')} renderRightItem={() => <RumoraNavigationButton type="close" />} />}
    >
      <View style={styles.talk}>
        <Picture source={background} style={styles.background} />
        {hasFailed ? (
          <FailureView reason={DEFAULT_ERROR_MESSAGE} onRetry={() => start()} />
        ) : (
          <RumoraList
            inverted
            data={messages}
            keyOf={keyOf}
            isLoading={!channel}
            error={error}
            onRetry={loadOlder}
            renderEmptyList={() => <View />}
            renderRow={({ item }) => (
              <Message
                message={item}
                onPressImage={() => undefined}
                onRetry={() => dispatch(chatActions.sendAgain(item.reqId))}
              />
            )}
            onEndReached={loadOlder}
            onEndReachedThreshold={0.5}
            initialListSize={9}
            pageSize={9}
            windowSize={19}
            wrapperStyle={styles.list}
            wrapperContainerStyle={styles.messages}
          />
        )}
      </View>
      {channel?.completed ? (
        <RumoraPressable {...generateTestLabel('completed-chat')} style={styles.completed}>
          <RumoraText style={styles.completedText}>{t('chat.completed')}</RumoraText>
        </RumoraPressable>
      ) : (
        <MessageInput
          textMessage={textMessage}
          onChangeText={write}
          onFocus={() => undefined}
          onLeftPress={() => undefined}
          onRightPress={send}
          disabled={!channel}
        />
      )}
    </RumoraScreen>
  )
}

/** It stays the same when the service confirms the message. */
const keyOf = ({ reqId, messageId }: ShownMessage) => reqId ?? String(messageId)

const styles = StyleSheet.create({
  talk: { flex: 1, overflow: 'hidden' },
  background: { position: 'absolute', width: 540, height: 1440 },
  list: { backgroundColor: Colors.transparent },
  // The list stands upside down.
  messages: { paddingTop: Layout.smallMargin, paddingBottom: Layout.smallMargin },
  completed: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 70,
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    backgroundColor: '#4D4D4D',
  },
  completedText: { color: Colors.white, textAlign: 'center' },
})
