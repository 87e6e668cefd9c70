import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'

import { TAB_BACKGROUND } from './PageTab'

/** The content of a tab: a grey box that scrolls separately from the page. */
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
  // The negative margin cancels the bottom padding of the section.
  pane: { maxHeight: 250, marginBottom: -Layout.baseMargin, backgroundColor: TAB_BACKGROUND },
  content: { padding: Layout.baseMargin },
})
