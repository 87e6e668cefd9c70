import { ScrollView } from 'react-native'

import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraRenderHtml } from '@/components/RumoraRenderHtml'
import { Layout } from '@/components/StyleConstants'

/** A sheet with a text that has markup. */
export default function Information({ html }: ContentProps<'Information'>) {
  return (
    <ScrollView>
      <RumoraRenderHtml source={{ html }} contentWidth={Layout.screenWidth} baseFontStyle={{ fontWeight: 'normal' }} />
    </ScrollView>
  )
}
