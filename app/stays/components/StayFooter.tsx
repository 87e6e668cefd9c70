import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'

/** The bar at the bottom of a booking's screens. It stays in place while the content above scrolls. */
export const StayFooter = ({ children }: { children: ReactNode }) => <View style={styles.foot}>{children}</View>

const styles = StyleSheet.create({
  foot: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderTopLeftRadius: Layout.baseMargin,
    borderTopRightRadius: Layout.baseMargin,
    backgroundColor: Colors.white,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.1)',
  },
})
