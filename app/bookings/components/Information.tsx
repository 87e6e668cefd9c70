import { ScrollView, StyleSheet } from 'react-native'

import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraRenderHtml } from '@/components/RumoraRenderHtml'
import { Layout } from '@/components/StyleConstants'

/** A text with markup in a sheet. */
export default function Information({ html }: ContentProps<'Information'>) {
  return (
    <ScrollView contentContainerStyle={styles.text}>
      <RumoraRenderHtml source={{ html }} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({ text: { padding: Layout.baseMargin } })
