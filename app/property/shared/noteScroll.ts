import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Passes the scroll position of a page to its cover. Ignores the 0 that browsers report while another page hides this
 * one. Returns whether the page is visible.
 */
export function noteScroll(scrollY: Animated.Value, { nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
  const isHidden = nativeEvent.layoutMeasurement.height === 0
  if (!isHidden) scrollY.setValue(nativeEvent.contentOffset.y)
  return !isHidden
}
