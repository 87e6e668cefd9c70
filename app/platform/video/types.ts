import type { ComponentType, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** The events of the video service's player. */
export type VideoEvent = 'ready' | 'unstarted' | 'ended' | 'playing' | 'paused' | 'buffering' | 'cued'

export interface VideoPlayerProps {
  /** The URL of a video file or of a video on the video service. Nothing is shown for an unsafe URL. */
  url: string
  isPaused: boolean
  /**
   * Called when the user pauses or resumes the video, and when it has to pause: another screen covers it, the app goes
   * to the background, another video starts, or the browser requires a press first. Only the user can resume it.
   */
  onPause: (isPaused: boolean) => void
  /** A picture that is shown until the file has loaded. */
  poster?: string
  /** Whether a video file plays without sound. */
  isSilent?: boolean
  /** Called when the user presses a playing file. By default, the press pauses it. */
  onPress?: () => void
  /** Only called for videos on the video service. */
  onEvent?: (event: VideoEvent) => void
  style?: StyleProp<ViewStyle>
  /** Only works for video files. */
  ref?: Ref<VideoHandle>
}

interface VideoHandle {
  restart: () => void
}

/**
 * A video that fills its container. Files are repeated and have only a play button; videos on the video service have
 * their own controls.
 */
export type VideoPlayer = ComponentType<VideoPlayerProps>

/** The two parts that differ between phones and browsers. */
export interface PlayerParts {
  File: ComponentType<{
    url: string
    isPlaying: boolean
    isSilent: boolean
    /** Called when the browser refuses to play before the user has pressed anything. */
    onRefuse: () => void
    ref?: Ref<VideoHandle>
  }>
  /** A web page that exchanges messages with the app. */
  Page: ComponentType<{
    url: string
    title: string
    onMessage: (text: string) => void
    ref: Ref<PageHandle>
  }>
}

export interface PageHandle {
  send: (text: string) => void
}
