import { ScrollView } from 'react-native'

import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Layout } from '@/components/looks/StyleConstants'

/** A sheet with a text that has markup. */
export default function Information({ html }: ContentProps<'Information'>) {
  return (
    <ScrollView>
      <RumoraRenderHtml source={{ html }} contentWidth={Layout.screenWidth} baseFontStyle={{ fontWeight: 'normal' }} />
    </ScrollView>
  )
}
