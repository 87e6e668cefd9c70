import { Animated, Easing } from 'react-native'

import { Layout } from '../looks/StyleConstants'

/** Animates something that slides in and out. At 0, it is out of sight. */
export const slide = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: toValue === 0 ? 200 : 250,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: Layout.isAndroid || Layout.isIOS,
  })
