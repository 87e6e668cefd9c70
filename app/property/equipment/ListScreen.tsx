import type { ReactNode } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'

interface ListScreenProps {
  title: string
  /** An arrow on the left, or a cross on the right. */
  way?: 'back' | 'close'
  children: ReactNode
}

/** The frame of the screens with complete lists, of which the page of a property shows a part. */
export function ListScreen({ title, way = 'close', children }: ListScreenProps) {
  const button = () => <RumoraNavigationButton type={way} />
  const item = way === 'back' ? { renderLeftItem: button } : { renderRightItem: button }
  return <RumoraScreen header={<RumoraHeader title={title} {...item} />}>{children}</RumoraScreen>
}
