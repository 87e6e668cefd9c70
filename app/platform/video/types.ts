import type { ComponentType, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** What the player of the video service tells. */
export type VideoEvent = 'ready' | 'unstarted' | 'ended' | 'playing' | 'paused' | 'buffering' | 'cued'

export interface VideoPlayerProps {
  /** A file, or a page of the video service. What is not to be trusted draws nothing. */
  address: string
  isPaused: boolean
  /**
   * The user has pressed it, or it has to stop: under another screen, in the background, when another player starts, or
   * because the browser wants a press first. It never goes on by itself.
   */
  onPause: (isPaused: boolean) => void
  /** Shows until the first picture of a file has come. */
  poster?: string
  /** A file plays without its sound. */
  isSilent?: boolean
  /** Takes the press on a file that plays, which pauses it otherwise. */
  onPress?: () => void
  /** From the video service only. */
  onEvent?: (event: VideoEvent) => void
  style?: StyleProp<ViewStyle>
  /** The player. `restart` only works for files. */
  ref?: Ref<VideoHandle>
}

interface VideoHandle {
  restart: () => void
}

/** Plays in a loop and fills its place. A file has only a play sign, a page of the video service its own controls. */
export type VideoPlayer = ComponentType<VideoPlayerProps>

/** The two parts that differ between phones and browsers. */
export interface Screens {
  File: ComponentType<{
    address: string
    isPlaying: boolean
    isSilent: boolean
    /** The browser wants a press first. */
    onRefuse: () => void
    ref?: Ref<VideoHandle>
  }>
  /** A page that exchanges texts with the app. */
  Page: ComponentType<{
    address: string
    title: string
    onMessage: (text: string) => void
    ref: Ref<PageHandle>
  }>
}

export interface PageHandle {
  send: (text: string) => void
}
