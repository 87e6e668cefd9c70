import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

export function Bullet({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      <RumoraText aria-hidden style={styles.bullet}>
        •
      </RumoraText>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bullet: { width: Layout.baseMargin },
  content: { flex: 1, gap: Layout.tinyMargin },
})
