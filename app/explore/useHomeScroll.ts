import { useIsFocused, useNavigation, type NavigationProp } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { FlatList, ViewToken } from 'react-native'

import type { ExploreParams } from './routes'
import { exploreSectionList, type ExploreSection } from './sections'

/** From the section after this one on, it is a long way back to the search. */
const LAST_NEAR_SECTION = 6

const viewabilityConfig = { viewAreaCoveragePercentThreshold: 10, minimumViewTime: 0 }

/** Where the home tab stands, and what its route's parameters move it to. */
export function useHomeScroll({ initialSection, scrollToTop: isTopWanted }: ExploreParams = {}) {
  const navigation = useNavigation<NavigationProp<{ Explore: ExploreParams }>>()
  const isFocused = useIsFocused()
  const ref = useRef<FlatList<ExploreSection>>(null)
  /** The section to keep in view while those above it still grow, until the user moves the list. */
  const target = useRef(-1)
  const [isFarDown, setIsFarDown] = useState(false)

  function approach() {
    if (target.current < 0) return
    ref.current?.scrollToIndex({ index: target.current, viewPosition: 0.5, viewOffset: 40 })
  }

  function letGo() {
    if (target.current < 0) return
    target.current = -1
    navigation.setParams({ initialSection: undefined })
  }

  // A list does not take another listener later, so this one is made once.
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    setIsFarDown((viewableItems[0]?.index ?? 0) > LAST_NEAR_SECTION)
    if (viewableItems.some(({ index }) => index === target.current)) navigation.setParams({ initialSection: undefined })
  })

  useEffect(() => {
    // Whoever leaves the tab finds it again as he left it.
    if (!isFocused) target.current = -1
    const index = exploreSectionList.findIndex(({ key }) => key === initialSection)
    if (!isFocused || index < 0) return
    target.current = index
    approach()
  }, [isFocused, initialSection])

  const scrollToTop = () => ref.current?.scrollToOffset({ offset: 0 })

  useEffect(() => {
    if (!isTopWanted) return
    scrollToTop()
    navigation.setParams({ scrollToTop: false })
  }, [isTopWanted, navigation])

  return {
    isFarDown,
    scrollToTop,
    ref,
    viewabilityConfig,
    onViewableItemsChanged,
    onContentSizeChange: approach,
    // The rows that lie between are drawn on the way, and then it is tried again.
    onScrollToIndexFailed: () => ref.current?.scrollToEnd(),
    onScrollBeginDrag: letGo,
    // In the browser a wheel begins no drag.
    ...({ onWheel: letGo } as object),
  }
}
