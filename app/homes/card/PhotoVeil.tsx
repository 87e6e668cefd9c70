import { StyleSheet, View } from 'react-native'

import { linearGradient } from '@/components/looks/linearGradient'

/** Darkens the bottom of a photo, so that text on it can be read. */
export const PhotoVeil = ({ height = 40 }: { height?: number }) => <View style={[styles.veil, { height }]} />

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    ...linearGradient('rgba(0, 0, 0, 0), rgba(0, 0, 0, 0.6)'),
  },
})
