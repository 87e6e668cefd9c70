import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

interface PageSectionProps {
  title: string
  /** Content at the end of the title line. */
  more?: ReactNode
  /** Removes the line below the section. */
  isLast?: boolean
  children?: ReactNode
}

/** A section of a home's page. Content with the style `pageSectionEdges` extends to the edges of the page. */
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
