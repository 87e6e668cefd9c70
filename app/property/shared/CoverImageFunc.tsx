import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { generateTestLabel } from '@/components/generateTestLabel'
import { linearGradient } from '@/components/looks/linearGradient'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraLogo } from '@/components/RumoraLogo'

import { openCoverGallery, type CoverGallery } from '../photos/coverGallery'
import { CoverPhotos } from '../photos/CoverPhotos'

/** The height of the cover before the page scrolls. The content of the page begins below it. */
export const CoverImageHeight = Layout.isIPhoneX ? 294 : 250

interface CoverImageProps extends CoverGallery {
  /** The photos of the card that opened the page, shown until the record has loaded. */
  firstPaintImages?: string[]
  isLoading?: boolean
  scrollY: Animated.Value
  /** Whether the page is a modal, which has a close button. */
  isModal?: boolean
  renderLeftItem?: () => ReactNode
  renderRightItem?: () => ReactNode
  propertyTheme?: { name: string; font: string }
}

/** The photos at the top of a home's page. While the page scrolls, they shrink to a red header. */
export function CoverImageFunc(props: CoverImageProps) {
  const { title, images = [], firstPaintImages, isLoading = false, scrollY, propertyTheme } = props
  const { fold, unfold, photos, bar, name } = followScroll(scrollY)
  const header = headerButtons(props)

  return (
    <Animated.View style={[styles.cover, fold]} {...generateTestLabel('cover-image')}>
      <Animated.View style={[StyleSheet.absoluteFill, unfold]}>
        {/* The header comes first, so that the keyboard reaches its buttons before the photos. */}
        <RumoraHeader
          title={isLoading ? '' : title}
          titleStyle={name}
          titleColor={Colors.white}
          renderLeftItem={header.left}
          renderRightItem={header.right}
          forceInset={{}}
          safeAreaStyle={styles.clear}
          style={styles.header}
        >
          {isLoading ? (
            <View />
          ) : title ? undefined : (
            <Animated.View style={name}>
              <RumoraLogo style={styles.logo} />
            </Animated.View>
          )}
        </RumoraHeader>
        <Animated.View style={[StyleSheet.absoluteFill, photos]}>
          <CoverPhotos
            images={isLoading ? [] : images}
            firstPaintImage={firstPaintImages?.[0]}
            theme={isLoading ? undefined : propertyTheme}
            disabled={isLoading}
            onPress={() => openCoverGallery(props)}
          />
          <View style={styles.shade} />
        </Animated.View>
        <Animated.View style={[styles.bar, bar]} />
      </Animated.View>
    </Animated.View>
  )
}

/**
 * Returns the buttons of the header. There is always a button to leave the page. `renderRightItem` is only used once
 * the home has loaded.
 */
function headerButtons({ isModal, isLoading, renderLeftItem, renderRightItem }: CoverImageProps) {
  const close = () => <RumoraNavigationButton type="close" />
  const right = isLoading ? undefined : renderRightItem
  if (!isModal) return { left: renderLeftItem ?? (() => <RumoraNavigationButton />), right }
  return renderRightItem ? { left: renderLeftItem ?? close, right } : { right: close }
}

/**
 * Shrinks the cover to the height of the header without a new layout for each frame: the outer view moves up, and its
 * content moves down by the same distance.
 */
function followScroll(scrollY: Animated.Value) {
  const distance = CoverImageHeight - RumoraHeader.height
  const follow = (inputRange: number[], outputRange: number[]) =>
    scrollY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  const progress = follow([0, distance], [0, 1])
  return {
    fold: { transform: [{ translateY: follow([0, distance], [0, -distance]) }] },
    unfold: { transform: [{ translateY: follow([0, distance], [0, distance]) }] },
    photos: {
      opacity: follow([distance / 2, distance], [1, 0]),
      transform: [{ translateY: follow([0, distance], [0, -50]) }],
    },
    bar: { opacity: progress },
    name: { opacity: Animated.multiply(progress, follow([distance / 2, distance], [0, 1])) },
  }
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    width: '100%',
    height: CoverImageHeight,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  // Darkens the photo, so that the white icons of the header stay visible.
  shade: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: RumoraHeader.height * 1.5,
    pointerEvents: 'none',
    ...linearGradient(`180deg, ${Colors.overlayDarkerblack}, ${Colors.transparent}`),
  },
  bar: { position: 'absolute', top: 0, width: '100%', height: RumoraHeader.height, backgroundColor: Colors.rumoraRed },
  clear: { backgroundColor: Colors.transparent },
  header: { backgroundColor: Colors.transparent, borderBottomWidth: 0, elevation: 0 },
  logo: { height: RumoraHeader.height / 2 },
})
