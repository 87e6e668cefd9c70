import { useEffect, useEffectEvent, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { APP_STATE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import { sbDisconnect, sbGetGroupChannel, type SupportChannel } from '../shared/chatService'
import { catchUp, openChat, type OpenChat } from './openChat'

/** How long to wait after a failure before missed messages are requested again, in milliseconds. */
const CATCH_UP_DELAY = 3000

/**
 * Keeps a chat open while the screen is mounted. Closes the screen if nobody is signed in or the user cannot have a
 * chat.
 */
export function useChat(routeKey: string, chatTemplateId: string | undefined, onStart: () => void) {
  const dispatch = useAppDispatch()
  const isLoggedIn = useAppSelector(state => state.userReducer.isLoggedIn)
  // While the app is still starting, it is unknown whether a user is signed in.
  const isRunning = useAppSelector(state => state.appReducer.appState !== APP_STATE.STARTED)
  const [chat, setChat] = useState<OpenChat>()
  const [hasFailed, setHasFailed] = useState(false)
  /** How often the connection was restored or missed messages were requested again. */
  const [returns, setReturns] = useState(0)
  const [attempt, setAttempt] = useState({ topic: chatTemplateId })

  function start(topic = chatTemplateId) {
    setChat(undefined)
    setHasFailed(false)
    setAttempt({ topic })
  }

  const settle = useEffectEvent((opened: OpenChat | 'refused' | 'failed') => {
    if (opened === 'refused') {
      DropdownHolder.alert('error', i18n.t('chat.alert.failedOpen'))
      NavigationService.close(routeKey)
    } else if (opened === 'failed') {
      setHasFailed(true)
    } else {
      setChat(opened)
      onStart()
    }
  })
  useEffect(() => {
    if (!isLoggedIn) return
    const ending = new AbortController()
    const { signal } = ending
    void dispatch(openChat({ topic: attempt.topic, signal, onReturn: () => setReturns(count => count + 1) })).then(
      opened => {
        if (!signal.aborted) settle(opened)
      },
    )
    return () => {
      ending.abort()
      void sbDisconnect().catch(() => undefined)
    }
  }, [isLoggedIn, attempt, dispatch])

  useEffect(() => {
    if (isRunning && !isLoggedIn) NavigationService.close(routeKey)
  }, [isRunning, isLoggedIn, routeKey])

  const url = chat?.channel.url
  const memberCount = useAppSelector(state => state.chatReducer.chat.memberCount)
  useEffect(() => {
    if (url === undefined || returns === 0) return
    let timer: ReturnType<typeof setTimeout>
    const tryAgain = () => (timer = setTimeout(() => setReturns(count => count + 1), CATCH_UP_DELAY))
    dispatch(catchUp(url)).catch(tryAgain)
    return () => clearTimeout(timer)
  }, [url, returns, dispatch])
  // Whether `chat.channel` is up to date.
  const isCurrent = returns === 0 && memberCount === chat?.channel.memberCount
  useEffect(() => {
    if (url === undefined || isCurrent) return
    const show = (channel: SupportChannel) =>
      setChat(current => (current?.channel.url === url ? { ...current, channel } : current))
    sbGetGroupChannel(url).then(show, () => undefined)
  }, [url, memberCount, returns, isCurrent])

  return { ...chat, hasFailed, start }
}
