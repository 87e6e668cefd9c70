import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors } from '@/components/looks/StyleConstants'
import { pageOf } from '@/core/links/link'
import { useTexts } from '@/core/texts/i18n'
import { videoIdOf } from '@/core/videoService'

import { Picture } from '../picture'
import { EmbeddedPlayer } from './EmbeddedPlayer'
import type { PlayerParts, VideoPlayerProps } from './types'
import { useMayPlay } from './useMayPlay'

export function Player({ File, Page, ...props }: VideoPlayerProps & PlayerParts) {
  const { url, isPaused, onPause, isSilent = false, poster, onPress, onEvent, style, ref } = props
  const t = useTexts()
  const isPlaying = useMayPlay(isPaused, () => onPause(true))
  const id = videoIdOf(url)

  if (id !== undefined) {
    return (
      <View style={[styles.place, style]}>
        <EmbeddedPlayer key={id} id={id} isPlaying={isPlaying} onPause={onPause} onEvent={onEvent} Page={Page} />
      </View>
    )
  }
  if (!pageOf(url)) return null
  return (
    <RumoraPressable
      style={[styles.place, style]}
      pressedOpacity={1}
      onPress={!isPaused && onPress ? onPress : () => onPause(!isPaused)}
      aria-label={t(isPaused ? 'common.playVideo' : 'common.pauseVideo')}
      {...generateTestLabel('video-player')}
    >
      {poster && <Picture source={poster} contentFit="cover" style={styles.poster} />}
      <File ref={ref} url={url} isPlaying={isPlaying} isSilent={isSilent} onRefuse={() => onPause(true)} />
      {isPaused && (
        <View style={styles.playIcon}>
          <Icon name="play" size={30} color={Colors.white} />
        </View>
      )}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  place: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.black },
  poster: { position: 'absolute', width: '100%', height: '100%' },
  playIcon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 70,
    borderRadius: 35,
    backgroundColor: Colors.overlayDarkerblack,
  },
})
