import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'
import { RumoraScreen } from '@/components/RumoraScreen'

/** The frame of the pages about Rumora points. */
export function PointPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <RumoraScreen header={<RumoraHeader title={title} renderLeftItem={() => <RumoraNavigationButton />} />}>
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false}>
        {children}
      </ScrollView>
    </RumoraScreen>
  )
}
