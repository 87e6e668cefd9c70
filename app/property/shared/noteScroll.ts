import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Passes the scroll position of a page to its cover. Browsers report 0 for a page that is hidden under another one,
 * which is ignored. Returns whether the page is visible.
 */
export function noteScroll(scrollY: Animated.Value, { nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
  const isHidden = nativeEvent.layoutMeasurement.height === 0
  if (!isHidden) scrollY.setValue(nativeEvent.contentOffset.y)
  return !isHidden
}
