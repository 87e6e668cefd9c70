import { useState } from 'react'
import { FlatList, StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { toggleWishlist } from '@/account/shared/toggleWishlist'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { linearGradient } from '@/components/looks/linearGradient'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraScreen } from '@/components/RumoraScreen'
import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useShareHome } from '@/property/shared/useShareHome'

import { searchedShortStay, openHome, shortStayFrom, shortStayUrl } from '../lists/oneTapSearch'
import { VuzarozarVideoItem } from './VuzarozarVideoItem'

/** A video plays while no more than this share of it is off the screen. */
const MAX_HIDDEN_SHARE = 0.2

/** Full-screen videos of influencers, one below the other. Only the visible one plays. */
export default function VideoVuzarozarScreen({ route }: ScreenProps<'videoVuzarozar'>) {
  const { videos = [], initialVideo = 0 } = route.params ?? {}
  const dispatch = useAppDispatch()
  const searchedDay = useAppSelector(state => state.searchReducer.searchList.checkInDate)
  const { top } = useSafeAreaInsets()
  const { isSharing, shareHome } = useShareHome()
  /** The index of the visible video; null while the user scrolls from one to the next. */
  const [inView, setInView] = useState<number | null>(initialVideo)
  const [isPaused, setIsPaused] = useState(false)
  /** The height of each video, and the index of the one that the list starts with. */
  const [frame, setFrame] = useState<{ height: number; first: number }>()

  function fit({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout
    if (height > 0 && height !== frame?.height) setFrame({ height, first: inView ?? initialVideo })
  }

  function findVideoInView(offset: number, height: number) {
    const place = offset / height
    const nearest = Math.round(place)
    const next = Math.abs(place - nearest) <= MAX_HIDDEN_SHARE ? nearest : null
    if (next === inView) return
    setInView(next)
    setIsPaused(false)
  }

  return (
    <RumoraScreen forceInset={{ top: 'never' }} isBusy={isSharing} style={styles.screen}>
      <View style={styles.list} onLayout={fit}>
        {frame && (
          <FlatList
            // A new height creates a new list, which starts with the current video.
            key={frame.height}
            data={videos}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item, index }) => (
              <View style={{ height: frame.height }}>
                <VuzarozarVideoItem
                  video={item}
                  index={index}
                  isInView={index === inView}
                  isPaused={index !== inView || isPaused}
                  onPause={paused => index === inView && setIsPaused(paused)}
                  onItemPressed={() => dispatch(openHome(item.hotel, dispatch(searchedShortStay('daily'))))}
                  url={shortStayUrl(item.hotel, shortStayFrom(searchedDay, 'daily'))}
                  onWishlistPressed={() => dispatch(toggleWishlist(item.hotel))}
                  onSharePressed={() => void shareHome({ ...item, id: item.hotel._id })}
                />
              </View>
            )}
            getItemLayout={(_, index) => ({ length: frame.height, offset: index * frame.height, index })}
            initialScrollIndex={frame.first}
            pagingEnabled
            // Scrolling past the end would restart the last video.
            bounces={false}
            showsVerticalScrollIndicator={false}
            onScroll={({ nativeEvent }) => findVideoInView(nativeEvent.contentOffset.y, frame.height)}
            scrollEventThrottle={16}
            initialNumToRender={1}
            maxToRenderPerBatch={3}
            windowSize={3}
            style={styles.list}
          />
        )}
      </View>
      <View style={[styles.shade, { height: top + 100 }]} />
      <View style={[styles.back, { top: top + Layout.mediumMargin }]}>
        <RumoraNavigationButton />
      </View>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.black },
  list: { flex: 1 },
  // Darkens the top, so that the white arrow is visible on bright videos.
  shade: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    pointerEvents: 'none',
    ...linearGradient(`180deg, ${Colors.overlayDarkerblack}, ${Colors.transparent}`),
  },
  back: { position: 'absolute', left: Layout.mediumMargin },
})
