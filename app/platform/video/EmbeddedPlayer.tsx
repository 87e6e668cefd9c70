import { useEffect, useRef, useState } from 'react'

import { parseJson } from '@/core/parseJson'
import { useTexts } from '@/core/texts/i18n'
import { playerOfVideo } from '@/core/videoService'

import type { PageHandle, PlayerParts, VideoEvent, VideoPlayerProps } from './types'

/** The states of the video service's player, by the numbers that it reports. */
const states: Partial<Record<number, VideoEvent>> = {
  [-1]: 'unstarted',
  0: 'ended',
  1: 'playing',
  2: 'paused',
  3: 'buffering',
  5: 'cued',
}

interface EmbeddedPlayerProps extends Pick<VideoPlayerProps, 'onPause' | 'onEvent'>, Pick<PlayerParts, 'Page'> {
  id: string
  isPlaying: boolean
}

/** The video service's own player, which runs in a web page. It is controlled by messages and reports events. */
export function EmbeddedPlayer({ id, isPlaying, onPause, onEvent, Page }: EmbeddedPlayerProps) {
  const t = useTexts()
  const page = useRef<PageHandle>(null)
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    if (isReady) page.current?.send(command(isPlaying ? 'playVideo' : 'pauseVideo'))
  }, [isReady, isPlaying])

  function receive(text: string) {
    const event = eventIn(text)
    if (event === undefined) return
    if (event === 'ready') {
      page.current?.send(command('addEventListener', 'onStateChange'))
      setIsReady(true)
    }
    if (event === 'playing' || event === 'paused') onPause(event === 'paused')
    onEvent?.(event)
  }

  return <Page ref={page} url={playerOfVideo(id)} title={t('common.video')} onMessage={receive} />
}

/** The message after which the player starts to send events. */
export const LISTENING = JSON.stringify({ event: 'listening' })

const command = (func: string, ...args: string[]) => JSON.stringify({ event: 'command', func, args })

function eventIn(text: string): VideoEvent | undefined {
  const { event, info } = (parseJson(text) ?? {}) as { event?: string; info?: number }
  if (event === 'onReady') return 'ready'
  return event === 'onStateChange' ? states[Number(info)] : undefined
}
