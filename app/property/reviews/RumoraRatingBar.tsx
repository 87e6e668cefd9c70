import { StyleSheet, View } from 'react-native'

import { Colors } from '@/components/looks/StyleConstants'

interface RumoraRatingBarProps {
  /** If missing, the bar is empty. */
  rating?: number
  maxRating?: number
}

/** A horizontal bar that is filled in proportion to the rating. */
export function RumoraRatingBar({ rating = 0, maxRating = 5 }: RumoraRatingBarProps) {
  const rounded = Math.round(rating * 10) / 10
  return (
    <View style={styles.track}>
      <View style={[styles.fill, rounded >= maxRating && styles.whole, { width: `${(rounded / maxRating) * 100}%` }]} />
    </View>
  )
}

const BAR_HEIGHT = 12

const styles = StyleSheet.create({
  track: {
    flex: 1,
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: Colors.lightGray,
  },
  fill: {
    height: BAR_HEIGHT,
    borderTopLeftRadius: BAR_HEIGHT / 2,
    borderBottomLeftRadius: BAR_HEIGHT / 2,
    backgroundColor: Colors.rumoraRed,
  },
  whole: { borderRadius: BAR_HEIGHT / 2 },
})
