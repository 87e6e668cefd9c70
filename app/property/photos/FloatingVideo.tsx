import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useHardwareBack } from '@/components/useHardwareBack'
import { pageOf } from '@/core/links/link'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { videoIdOf } from '@/core/videoService'
import { VideoPlayer } from '@/platform/video'

import { logOnPage } from '../page/pageEvents'
import type { GalleryMedia } from './galleryMedia'

interface FloatingVideoProps {
  url: string
  /** The distance from the bottom of the page. */
  bottom: number
  onClose: () => void
}

/** Returns the URL of the first guest video, or undefined if a video service hosts it. */
export function floatingVideoOf(videos: GalleryMedia[] = []): string | undefined {
  const url = videos[0]?.url
  return url && videoIdOf(url) === undefined && pageOf(url) ? url : undefined
}

/**
 * A small guest video that floats over the page. It is muted until the user enlarges it, and restarts whenever the page
 * gains focus.
 */
export function FloatingVideo({ url, bottom, onClose }: FloatingVideoProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const player = useRef<{ restart: () => void }>(null)
  const [isPaused, setIsPaused] = useState(false)
  const [isLarge, setIsLarge] = useState(false)

  const [wasFocused, setWasFocused] = useState(isFocused)
  if (wasFocused !== isFocused) {
    setWasFocused(isFocused)
    if (isFocused) setIsPaused(false)
  }
  useEffect(() => {
    if (isFocused) player.current?.restart()
  }, [isFocused])

  useHardwareBack(() => {
    setIsLarge(false)
    return true
  }, isLarge)

  const logTouch = () => dispatch(logOnPage('click_video_by_guest', { screen_name: 'property_details_autoplay' }))
  function enlarge() {
    logTouch()
    setIsLarge(true)
  }
  function pause() {
    logTouch()
    setIsPaused(true)
  }
  /** Logs a touch when the video resumes, but not when it pauses, because the player can also pause by itself. */
  function changePause(willPause: boolean) {
    if (!willPause) logTouch()
    setIsPaused(willPause)
  }
  function close() {
    onClose()
    dispatch(logOnPage('close_video_by_guest_autoplay'))
  }

  return (
    <View style={isLarge ? styles.backdrop : [styles.small, { bottom }]}>
      {!isLarge && (
        <RumoraPressable
          aria-label={t('propertyPage.closeVideo')}
          style={styles.close}
          onPress={close}
          {...generateTestLabel('close-floating-video')}
        >
          <Icon name="close-circle" size={Layout.smallIconSize} color={Colors.rumoraDarkgray} />
        </RumoraPressable>
      )}
      <VideoPlayer
        ref={player}
        url={url}
        isSilent={!isLarge}
        isPaused={isPaused}
        onPause={changePause}
        onPress={isLarge ? pause : enlarge}
        style={isLarge ? styles.largePlayer : styles.player}
      />
      {isLarge ? (
        <RumoraPressable
          aria-label={t('propertyPage.shrinkVideo')}
          style={styles.shrink}
          onPress={() => setIsLarge(false)}
          {...generateTestLabel('shrink-floating-video')}
        >
          <Icon name="contract" size={Layout.smallIconSize} color={Colors.black} />
        </RumoraPressable>
      ) : (
        <RumoraPressable
          aria-label={`${t('propertyPage.clip')}: ${t('propertyPage.enlargeVideo')}`}
          hitSlop={Layout.smallMargin}
          style={styles.strip}
          onPress={enlarge}
          {...generateTestLabel('enlarge-floating-video')}
        >
          <Icon name="play" size={12} color={Colors.white} />
          <RumoraText size={12} style={styles.clip}>
            {t('propertyPage.clip')}
          </RumoraText>
          <Icon name="chevron-forward" size={12} color={Colors.white} />
        </RumoraPressable>
      )}
    </View>
  )
}

const VIDEO_WIDTH = 110
const VIDEO_HEIGHT = 180

/** The height of the small video, including the close button above and the caption below. */
export const FLOATING_VIDEO_HEIGHT = VIDEO_HEIGHT + 2 * Layout.smallIconSize

const styles = StyleSheet.create({
  small: {
    position: 'absolute',
    zIndex: 2,
    right: Layout.smallMargin,
    width: VIDEO_WIDTH,
    boxShadow: shadows.floating,
  },
  close: {
    position: 'absolute',
    top: -Layout.touchSize,
    right: 0,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    width: Layout.touchSize,
    height: Layout.touchSize,
  },
  player: { width: VIDEO_WIDTH, height: VIDEO_HEIGHT },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: Layout.smallIconSize,
    paddingHorizontal: Layout.tinyMargin,
    backgroundColor: Colors.rumoraRed,
  },
  clip: { flex: 1, color: Colors.white },
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    top: Layout.smallMargin,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.baseMargin,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  largePlayer: { width: '90%', height: '75%' },
  shrink: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Layout.touchSize,
    height: Layout.touchSize,
    borderRadius: Layout.touchSize / 2,
    backgroundColor: Colors.white,
  },
})
