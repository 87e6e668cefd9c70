import type { ReactNode } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { PageScroll } from '@/components/screens/PageScroll'

export function PointPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <RumoraScreen
      extendsToBottom
      header={<RumoraHeader title={title} renderLeftItem={() => <RumoraNavigationButton />} />}
    >
      <PageScroll tabIndex={0} showsVerticalScrollIndicator={false}>
        {children}
      </PageScroll>
    </RumoraScreen>
  )
}
