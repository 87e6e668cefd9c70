import type { ComponentType, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** The events of the video service's player. */
export type VideoEvent = 'ready' | 'unstarted' | 'ended' | 'playing' | 'paused' | 'buffering' | 'cued'

export interface VideoPlayerProps {
  /** The address of a file or of a page of the video service. Unsafe addresses show nothing. */
  address: string
  isPaused: boolean
  /**
   * Called when the user pauses or continues the video, and when it has to stop: below another screen, in the
   * background, when another player starts, or because the browser needs a press first. It never continues by itself.
   */
  onPause: (isPaused: boolean) => void
  /** A picture that is shown until the file has loaded. */
  poster?: string
  /** Whether a file plays without its sound. */
  isSilent?: boolean
  /** Called when a playing file is pressed. By default it is paused. */
  onPress?: () => void
  /** Only called for pages of the video service. */
  onEvent?: (event: VideoEvent) => void
  style?: StyleProp<ViewStyle>
  /** Only works for files. */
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
    /** Called when the browser needs a press first. */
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
