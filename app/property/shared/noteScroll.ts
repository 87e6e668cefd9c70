import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Passes the scroll position to the cover of a page. Browsers report 0 for a page that is hidden under another one;
 * that is ignored.
 */
export function noteScroll(scrollY: Animated.Value, { nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
  const isHidden = nativeEvent.layoutMeasurement.height === 0
  if (!isHidden) scrollY.setValue(nativeEvent.contentOffset.y)
  return !isHidden
}
