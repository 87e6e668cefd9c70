import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraText } from '@/components/RumoraText'
import { Layout } from '@/components/StyleConstants'

interface FilterSectionProps {
  title: string
  role?: 'group' | 'radiogroup'
  children: ReactNode
}

export function FilterSection({ title, role = 'group', children }: FilterSectionProps) {
  return (
    <View role={role} aria-label={title}>
      <RumoraText role="heading" size={16} bold style={styles.title}>
        {title}
      </RumoraText>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  title: { paddingTop: Layout.mediumMargin, paddingBottom: Layout.smallMargin, paddingHorizontal: Layout.baseMargin },
})
