import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Passes the scroll position of a page to its cover, unless another page hides it: browsers then report 0. Returns
 * whether the page is visible.
 */
export function noteScroll(scrollY: Animated.Value, { nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
  const isHidden = nativeEvent.layoutMeasurement.height === 0
  if (!isHidden) scrollY.setValue(nativeEvent.contentOffset.y)
  return !isHidden
}
