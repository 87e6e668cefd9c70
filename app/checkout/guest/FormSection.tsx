import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

export function FormSection({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View style={[styles.section, title && styles.titled]}>
      {title && (
        <RumoraText role="heading" size={18} bold>
          {title}
        </RumoraText>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: Layout.smallMargin, paddingTop: Layout.tinyMargin, paddingHorizontal: Layout.baseMargin },
  titled: { paddingTop: Layout.mediumMargin },
})
