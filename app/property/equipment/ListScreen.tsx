import type { ReactNode } from 'react'

import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'
import { RumoraScreen } from '@/components/RumoraScreen'

interface ListScreenProps {
  title: string
  /** An arrow on the left, or a cross on the right. */
  way?: 'back' | 'close'
  children: ReactNode
}

/** The frame of the screens that show all of something that the page of a property tells in short. */
export function ListScreen({ title, way = 'close', children }: ListScreenProps) {
  const button = () => <RumoraNavigationButton type={way} />
  const item = way === 'back' ? { renderLeftItem: button } : { renderRightItem: button }
  return <RumoraScreen header={<RumoraHeader title={title} {...item} />}>{children}</RumoraScreen>
}
