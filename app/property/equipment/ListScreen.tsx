import type { ReactNode } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'

interface ListScreenProps {
  title: string
  /** "back" shows an arrow on the left of the header, "close" a cross on the right. */
  buttonType?: 'back' | 'close'
  children: ReactNode
}

/** A screen for details that the page of a home only shows in part. */
export function ListScreen({ title, buttonType = 'close', children }: ListScreenProps) {
  const button = () => <RumoraNavigationButton type={buttonType} />
  const item = buttonType === 'back' ? { renderLeftItem: button } : { renderRightItem: button }
  return <RumoraScreen header={<RumoraHeader title={title} {...item} />}>{children}</RumoraScreen>
}
