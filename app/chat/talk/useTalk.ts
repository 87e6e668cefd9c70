import { useEffect, useEffectEvent, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { APP_STATE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import { sbDisconnect, sbGetGroupChannel, type SupportChannel } from '../shared/chatService'
import { catchUp, openTalk, type Talk } from './openTalk'

/** How long after a failure missed messages are requested again, in milliseconds. */
const CATCH_UP_DELAY = 3000

/**
 * Keeps a chat open while the screen is mounted. Closes the screen if nobody is signed in or the user cannot have a
 * chat.
 */
export function useTalk(routeKey: string, chatTemplateId: string | undefined, onStart: () => void) {
  const dispatch = useAppDispatch()
  const isLoggedIn = useAppSelector(state => state.userReducer.isLoggedIn)
  // While the app is still starting, it is unknown whether a user is signed in.
  const isRunning = useAppSelector(state => state.appReducer.appState !== APP_STATE.STARTED)
  const [talk, setTalk] = useState<Talk>()
  const [hasFailed, setHasFailed] = useState(false)
  /** Counts how often the connection was restored, or missed messages were requested again. */
  const [returns, setReturns] = useState(0)
  const [attempt, setAttempt] = useState({ topic: chatTemplateId })

  function start(topic = chatTemplateId) {
    setTalk(undefined)
    setHasFailed(false)
    setAttempt({ topic })
  }

  const settle = useEffectEvent((opened: Talk | 'refused' | 'failed') => {
    if (opened === 'refused') {
      DropdownHolder.alert('error', i18n.t('chat.alert.failedOpen'))
      NavigationService.close(routeKey)
    } else if (opened === 'failed') {
      setHasFailed(true)
    } else {
      setTalk(opened)
      onStart()
    }
  })
  useEffect(() => {
    if (!isLoggedIn) return
    const ending = new AbortController()
    const { signal } = ending
    void dispatch(openTalk({ topic: attempt.topic, signal, onReturn: () => setReturns(count => count + 1) })).then(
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

  const url = talk?.channel.url
  const memberCount = useAppSelector(state => state.chatReducer.chat.memberCount)
  useEffect(() => {
    if (url === undefined || returns === 0) return
    let timer: ReturnType<typeof setTimeout>
    const tryAgain = () => (timer = setTimeout(() => setReturns(count => count + 1), CATCH_UP_DELAY))
    dispatch(catchUp(url)).catch(tryAgain)
    return () => clearTimeout(timer)
  }, [url, returns, dispatch])
  // Whether the shown channel is up to date.
  const isCurrent = returns === 0 && memberCount === talk?.channel.memberCount
  useEffect(() => {
    if (url === undefined || isCurrent) return
    const show = (channel: SupportChannel) =>
      setTalk(current => (current?.channel.url === url ? { ...current, channel } : current))
    sbGetGroupChannel(url).then(show, () => undefined)
  }, [url, memberCount, returns, isCurrent])

  return { ...talk, hasFailed, start }
}
