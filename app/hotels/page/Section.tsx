import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Divider } from '@/components/Divider'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

/** A section of a hotel's page, with a grey band above it. */
export function Section({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View style={styles.ground}>
      <Divider size="small" color={Colors.lightergray} />
      <View style={styles.section}>
        {title && (
          <RumoraText role="heading" size={18} bold>
            {title}
          </RumoraText>
        )}
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white },
  section: { gap: Layout.smallMargin, padding: Layout.baseMargin },
})
