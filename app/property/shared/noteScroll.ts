import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Lets the cover of a page know how far the page has scrolled. A browser reports 0 for one that lies hidden under another
 * page, though it comes back where it was.
 */
export function noteScroll(scrollY: Animated.Value, { nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
  const isHidden = nativeEvent.layoutMeasurement.height === 0
  if (!isHidden) scrollY.setValue(nativeEvent.contentOffset.y)
  return !isHidden
}
