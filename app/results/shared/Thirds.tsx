import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'

/** Lays out its children in rows of three. */
export const Thirds = ({ children }: { children: ReactNode }) => (
  <View style={styles.rows}>
    {Children.map(children, child => (
      <View style={styles.third}>{child}</View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  rows: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin - Layout.tinyMargin,
  },
  third: { width: '33.33%', paddingHorizontal: Layout.tinyMargin },
})
