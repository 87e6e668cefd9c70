import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

interface PageSectionProps {
  title: string
  /** Content at the end of the title's line. */
  more?: ReactNode
  /** Whether it is one of the last sections, which have no line below. */
  isLast?: boolean
  children?: ReactNode
}

/** A part of a home's page under its title. Content with the style `pageSectionEdges` reaches the edges of the page. */
export const PageSection = ({ title, more, isLast = false, children }: PageSectionProps) => (
  <View style={[styles.section, !isLast && styles.line]}>
    <View style={styles.head}>
      <RumoraText size={18} bold role="heading" style={styles.title}>
        {title}
      </RumoraText>
      {more}
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { padding: Layout.baseMargin, backgroundColor: Colors.white },
  line: { borderBottomWidth: 1, borderColor: Colors.lightGray },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: Layout.smallMargin },
  title: { flexShrink: 1 },
})

export const pageSectionEdges = { marginHorizontal: -Layout.baseMargin }
