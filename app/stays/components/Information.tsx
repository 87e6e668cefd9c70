import { ScrollView } from 'react-native'

import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraRenderHtml } from '@/components/RumoraRenderHtml'
import { Layout } from '@/components/StyleConstants'

/** A text with markup in a sheet. */
export default function Information({ html }: ContentProps<'Information'>) {
  return (
    <ScrollView>
      <RumoraRenderHtml source={{ html }} contentWidth={Layout.screenWidth} baseFontStyle={{ fontWeight: 'normal' }} />
    </ScrollView>
  )
}
