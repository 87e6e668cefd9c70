import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { getWishlistById } from '@/account/selectors'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { linearGradient } from '@/components/looks/linearGradient'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { formatPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { WishlistHeart } from '@/homes/WishlistHeart'
import { VideoPlayer } from '@/platform/video'
import type { VuzarozarVideo } from '@/property/types'

interface VuzarozarVideoItemProps {
  video: VuzarozarVideo
  /** The position of the video in the list, starting at 0. */
  index: number
  /** Whether the video is visible. Each time it becomes visible, it starts from the beginning. */
  isInView: boolean
  isPaused: boolean
  onPause: (isPaused: boolean) => void
  onItemPressed: () => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  onWishlistPressed: () => void
  onSharePressed: () => void
}

/** A video with details of its home on top. */
export function VuzarozarVideoItem({
  video,
  index,
  isInView,
  isPaused,
  onPause,
  url,
  onItemPressed,
  onWishlistPressed,
  onSharePressed,
}: VuzarozarVideoItemProps) {
  const t = useTexts()
  const currency = useCurrency()
  const { _id, name, city, displayPrice = 0, images } = video.hotel
  const isWishlist = useAppSelector(state => getWishlistById(state).includes(_id))
  const player = useRef<{ restart: () => void }>(null)

  useEffect(() => {
    if (isInView) player.current?.restart()
  }, [isInView])

  return (
    <View style={styles.page}>
      <VideoPlayer
        ref={player}
        url={video.videoUrl}
        poster={video.imageUrl}
        isPaused={isPaused}
        onPause={onPause}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.foot}>
        <View style={styles.home}>
          <RumoraText size={16} bold numberOfLines={1} style={styles.text}>
            @{video.influencerUsername}
          </RumoraText>
          <RumoraText style={styles.text}>{name}</RumoraText>
          {displayPrice > 0 && (
            <RumoraText style={styles.text}>
              <RumoraText size={16} bold style={styles.text}>
                {formatPrice(displayPrice, currency)}
              </RumoraText>
              {`/ ${t('common.night')}`}
            </RumoraText>
          )}
          <RumoraPressable
            onPress={onItemPressed}
            url={url}
            style={styles.city}
            {...generateTestLabel(`video-city-${index}`)}
          >
            <Icon name="location-outline" size={15} color={Colors.white} />
            <RumoraText numberOfLines={1} style={styles.text}>
              {city.name}
            </RumoraText>
          </RumoraPressable>
        </View>
        <View style={styles.actions}>
          <View style={styles.action}>
            <WishlistHeart
              property={{ name, profilePicture: images?.[0]?.c_smallUrl ?? '', isWishlist }}
              onPress={onWishlistPressed}
              accessibilityLabel={`video-heart-${index}`}
            />
            <RumoraText size={12} style={styles.text}>
              {t('common.wishlist')}
            </RumoraText>
          </View>
          <RumoraPressable
            onPress={onSharePressed}
            style={styles.action}
            {...generateTestLabel(`video-share-${index}`)}
          >
            <View style={styles.icon}>
              <Icon name="share-social" size={Layout.baseIconSize} color={Colors.white} />
            </View>
            <RumoraText size={12} style={styles.text}>
              {t('common.share')}
            </RumoraText>
          </RumoraPressable>
          <RumoraButton
            type="bordered"
            color="white"
            noFormatting
            caption={t('explore.openHome')}
            onPress={onItemPressed}
            url={url}
            style={styles.open}
            accessibilityLabel={`video-open-${index}`}
          />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  // Presses between the buttons reach the video.
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    pointerEvents: 'box-none',
    ...linearGradient('rgba(0, 0, 0, 0), rgba(0, 0, 0, 0.6)'),
  },
  home: { flex: 1, gap: Layout.tinyMargin, pointerEvents: 'box-none' },
  text: { flexShrink: 1, color: Colors.white },
  city: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    maxWidth: '100%',
    minHeight: Layout.touchSize,
  },
  actions: { alignItems: 'center', gap: Layout.smallMargin, pointerEvents: 'box-none' },
  action: { alignItems: 'center' },
  icon: { alignItems: 'center', justifyContent: 'center', width: Layout.touchSize, height: Layout.touchSize },
  open: { minWidth: 115 },
})
