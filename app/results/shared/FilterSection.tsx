import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

interface FilterSectionProps {
  title: string
  role?: 'group' | 'radiogroup'
  /** Content to the right of the title. */
  more?: ReactNode
  children: ReactNode
}

export function FilterSection({ title, role = 'group', more, children }: FilterSectionProps) {
  return (
    <View role={role} aria-label={title}>
      <View style={styles.head}>
        <RumoraText role="heading" size={16} bold>
          {title}
        </RumoraText>
        {more}
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: Layout.mediumMargin,
    paddingBottom: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
  },
})
