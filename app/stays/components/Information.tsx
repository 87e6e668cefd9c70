import { ScrollView } from 'react-native'

import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'

/** A sheet with HTML text. */
export default function Information({ html }: ContentProps<'Information'>) {
  return (
    <ScrollView>
      <RumoraRenderHtml source={{ html }} contentWidth={Layout.screenWidth} baseFontStyle={{ fontWeight: 'normal' }} />
    </ScrollView>
  )
}
