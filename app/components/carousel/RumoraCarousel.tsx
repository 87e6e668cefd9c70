import { Children, useEffect, useEffectEvent, useImperativeHandle, type ReactNode, type Ref } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { useTexts } from '@/core/texts/i18n'
import { focusPages } from '@/platform/focus'
import { useScrollRest } from '@/platform/scrollRest'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Icon } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'
import { useColumnWidth } from '../PhoneColumn'
import { useReducedMotion } from '../useReducedMotion'
import { useCarousel } from './useCarousel'

export interface CarouselHandle {
  /**
   * Moves to the slide with this index. In a loop, an index before the first slide leads to the last one, and an index
   * after the last slide to the first one.
   */
  turnTo: (index: number) => void
}

interface RumoraCarouselProps {
  ref?: Ref<CarouselHandle>
  /** The name of the carousel for screen readers. */
  title: string
  height: number
  /** The width of the carousel, by default the width of the app. */
  width?: number
  /**
   * The width of a slide. If it is smaller than `width`, parts of the neighbouring slides are visible on both sides.
   */
  slideWidth?: number
  firstIndex?: number
  children: ReactNode
  onMomentumScrollEnd?: (index: number) => void
  onIndexChanged?: (index: number) => void
  showsPagination?: boolean
  dotStyle?: StyleProp<ViewStyle>
  activeDotStyle?: StyleProp<ViewStyle>
  showsButtons?: boolean
  /** Whether the carousel takes the keyboard focus when it opens, so that the arrow keys change the slide. */
  takesFocus?: boolean
  /** Whether the first slide comes again after the last one. */
  loop?: boolean
  /** Draws only the visible slide. Users can then change the slide with the arrows, but not with a swipe. */
  isSingle?: boolean
  /** Draws only the visible slide and `loadMinimalSize` slides on each side of it. */
  loadMinimal?: boolean
  loadMinimalSize?: number
  autoplay?: boolean
  /** The number of seconds after which the next slide is shown automatically. */
  autoplayTimeout?: number
}

/** Shows its children as slides, which users change with swipes or arrows. */
export function RumoraCarousel({
  ref,
  title,
  height,
  width: ownWidth,
  slideWidth,
  firstIndex = 0,
  children,
  onMomentumScrollEnd,
  onIndexChanged,
  showsPagination = true,
  dotStyle,
  activeDotStyle,
  showsButtons = true,
  takesFocus = false,
  loop = false,
  isSingle = false,
  loadMinimal = false,
  loadMinimalSize = 1,
  autoplay = false,
  autoplayTimeout = 3,
}: RumoraCarouselProps) {
  const t = useTexts()
  const slides = Children.toArray(children)
  const isLoop = loop && slides.length > 1
  const isStill = useReducedMotion()
  const columnWidth = useColumnWidth()
  const fullWidth = ownWidth ?? columnWidth
  const width = slideWidth ?? fullWidth
  const side = (fullWidth - width) / 2
  // While the list around the carousel scrolls, only one slide is drawn, because most carousels leave the screen before
  // anybody swipes them.
  const canScroll = useScrollRest() && !isSingle
  const { place, index, turnTo, turnToIndex, scroller } = useCarousel({
    width,
    canScroll,
    count: slides.length,
    firstIndex,
    loop: isLoop,
    period: autoplay && !isStill ? autoplayTimeout : 0,
    onIndexChanged,
    onMomentumScrollEnd,
  })
  useImperativeHandle(ref, () => ({ turnTo: turnToIndex }))
  const begin = useEffectEvent(() => takesFocus && focusPages(scroller.ref.current))
  useEffect(() => void begin(), [])
  const places = isLoop ? [slides.at(-1), ...slides, slides[0]] : slides
  // A swipe moves by only one slide, so later slides can be added after each swipe. With a `ref`, the carousel can jump
  // to any slide, so all of them must be there from the start.
  const canGrow = loadMinimal && !isLoop && !ref
  const lastPlace = canGrow ? place + Math.max(1, loadMinimalSize) : places.length

  return (
    <View style={{ height }}>
      <ScrollView
        {...scroller}
        horizontal
        pagingEnabled
        tabIndex={0}
        role="group"
        aria-label={title}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        {...(side > 0 && {
          snapToInterval: width,
          contentContainerStyle: { width: places.length * width + 2 * side, paddingHorizontal: side },
        })}
        style={[!canScroll && styles.single, snapIn(side)]}
      >
        {places.map(
          (slide, position) =>
            (canScroll ? position <= lastPlace : position === place) && (
              <View key={position} style={[{ width, height }, position !== place && side > 0 && styles.beside]}>
                {(!loadMinimal || Math.abs(position - place) <= loadMinimalSize) && slide}
              </View>
            ),
        )}
      </ScrollView>
      {showsPagination && slides.length > 1 && (
        <View style={styles.dots}>
          {slides.map((_, position) => (
            <View
              key={position}
              style={[styles.dot, dotStyle, position === index && [styles.activeDot, activeDotStyle]]}
            />
          ))}
        </View>
      )}
      {showsButtons && place > 0 && (
        <CarouselArrow direction="back" label={t('photo.previous')} onPress={() => turnTo(place - 1)} />
      )}
      {showsButtons && place < places.length - 1 && (
        <CarouselArrow direction="forward" label={t('photo.next')} onPress={() => turnTo(place + 1)} />
      )}
    </View>
  )
}

/** Makes slides stop in the centre of the carousel in browsers. Phones use `snapToInterval` instead. */
const snapIn = (side: number) => side > 0 && ({ scrollPaddingInline: side } as ViewStyle)

interface CarouselArrowProps {
  direction: 'back' | 'forward'
  label: string
  onPress: () => void
}

const CarouselArrow = ({ direction, label, onPress }: CarouselArrowProps) => (
  <RumoraPressable
    style={[styles.arrow, styles[direction]]}
    onPress={onPress}
    aria-label={label}
    {...generateTestLabel(`photo-${direction}`)}
  >
    <View style={styles.disc}>
      <Icon name={`chevron-${direction}`} size={20} color={Colors.white} />
    </View>
  </RumoraPressable>
)

const styles = StyleSheet.create({
  // Browsers create a separate layer for each scrolling element. A single slide does not scroll, so it needs no layer.
  single: { transform: 'none' },
  beside: { opacity: 0.8, transform: [{ scale: 0.95 }] },
  dots: {
    position: 'absolute',
    bottom: Layout.smallMargin,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Layout.tinyMargin,
    pointerEvents: 'none',
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.overlayBlack },
  activeDot: { backgroundColor: Colors.white },
  arrow: {
    position: 'absolute',
    top: '50%',
    width: Layout.touchSize,
    height: Layout.touchSize,
    marginTop: -Layout.touchSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  back: { left: 18 },
  forward: { right: 18 },
  disc: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.overlayBlack,
  },
})
