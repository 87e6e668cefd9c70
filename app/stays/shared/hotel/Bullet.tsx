import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraText } from '@/components/RumoraText'
import { Layout } from '@/components/looks/StyleConstants'

/** One point of a list. */
export function Bullet({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      <RumoraText aria-hidden style={styles.sign}>
        •
      </RumoraText>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  sign: { width: Layout.baseMargin },
  content: { flex: 1, gap: Layout.tinyMargin },
})
