import { useState } from 'react'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { StarRating } from '@/components/fields/StarRating'
import { Colors } from '@/components/looks/StyleConstants'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'
import { askUser } from '@/platform/systemQuestion'

import { NOT_HAPPY, RESOLVED, sendChatResponse, STILL_WAITING, type ChatResponse } from '../shared/chatLoginActions'
import type { ChatEntry } from '../shared/chatService'
import { ShortSheet } from './ShortSheet'

/** The ids of the messages whose feedback sheet the user has closed since the app started. */
const closedSheets = new Set<number>()

interface ChatStatusProps {
  newest?: ChatEntry
  /** Whether the staff have left the chat. */
  isCompleted: boolean
}

/** Asks the user for feedback when customer service wants to end the chat. */
export function ChatStatus({ newest, isCompleted }: ChatStatusProps) {
  const [question, setQuestion] = useState({ id: 0, isOpen: false })
  const id = newest?.data === 'preComplete' && !isCompleted ? newest.messageId : undefined
  if (id !== undefined && id !== question.id) setQuestion({ id, isOpen: !closedSheets.has(id) })

  function close() {
    closedSheets.add(question.id)
    setQuestion({ ...question, isOpen: false })
  }

  return (
    <StatusSheet
      key={question.id}
      channelUrl={newest?.channelUrl ?? ''}
      isOpen={question.isOpen && !isCompleted}
      onClose={close}
    />
  )
}

type ResponseCode = ChatResponse['response']

interface StatusSheetProps {
  channelUrl: string
  isOpen: boolean
  onClose: () => void
}

function StatusSheet({ channelUrl, isOpen, onClose }: StatusSheetProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [isRating, setIsRating] = useState(false)
  const [rating, setRating] = useState(0)
  const [sending, setSending] = useState<ResponseCode>()

  async function answer(response: ResponseCode) {
    if (sending) return
    if (response === RESOLVED && rating === 0) return askUser({ title: t('chat.alert.ratingBetween') })
    setSending(response)
    const result = await dispatch(sendChatResponse({ rating, response }, channelUrl))
    setSending(undefined)
    if (result.status === 'success') onClose()
    else askUser({ title: reasonText(result.reason, t, t('chat.alert.wentWrong')) })
  }

  const sheet = { isOpen, onClose, backdropPressToClose: false }
  if (isRating) {
    return (
      <ShortSheet {...sheet} title={t('chat.rating')} titleSize={14}>
        <StarRating value={rating} onChange={setRating} color={Colors.rumoraRed} aria-label={t('chat.rating')} />
        <RumoraButton
          caption={t('chat.submit')}
          onPress={() => answer(RESOLVED)}
          isLoading={sending !== undefined}
          accessibilityLabel="submit-rating-button"
        />
      </ShortSheet>
    )
  }
  return (
    <ShortSheet {...sheet} title={t('chat.status.title')}>
      <RumoraButton
        type="bordered"
        caption={t('chat.status.waiting')}
        onPress={() => answer(STILL_WAITING)}
        isLoading={sending === STILL_WAITING}
        accessibilityLabel="still-waiting-button"
      />
      <RumoraButton
        type="bordered"
        caption={t('chat.status.notHappy')}
        onPress={() => answer(NOT_HAPPY)}
        isLoading={sending === NOT_HAPPY}
        accessibilityLabel="not-happy-button"
      />
      <RumoraButton
        type="bordered"
        caption={t('chat.status.resolved')}
        onPress={() => !sending && setIsRating(true)}
        accessibilityLabel="resolved-button"
      />
    </ShortSheet>
  )
}
