import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'

import { PAGE_GROUND } from './PageTab'

/** The content of a tab: a grey box that scrolls separately. */
export const SectionPane = ({ title, children }: { title: string; children: ReactNode }) => (
  <ScrollView
    nestedScrollEnabled
    tabIndex={0}
    role="group"
    aria-label={title}
    style={styles.pane}
    contentContainerStyle={styles.content}
  >
    {children}
  </ScrollView>
)

const styles = StyleSheet.create({
  // The pane reaches the lower end of the section.
  pane: { maxHeight: 250, marginBottom: -Layout.baseMargin, backgroundColor: PAGE_GROUND },
  content: { padding: Layout.baseMargin },
})
