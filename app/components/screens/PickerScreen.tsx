import type { ComponentProps, ReactNode } from 'react'

import { NavigationService } from '@/core/navigation'

import { RumoraNavigationButton } from '../buttons/RumoraNavigationButton'
import { RumoraHeader } from '../RumoraHeader'
import { RumoraScreen } from '../RumoraScreen'

interface PickerScreenProps extends Pick<ComponentProps<typeof RumoraScreen>, 'isToTheEdge'> {
  title: string
  children: ReactNode
}

/** The frame of a list to choose from. Its close button leaves everything as it was. */
export function PickerScreen({ title, children, ...frame }: PickerScreenProps) {
  return (
    <RumoraScreen
      {...frame}
      header={<RumoraHeader title={title} renderRightItem={() => <RumoraNavigationButton type="close" />} />}
    >
      {children}
    </RumoraScreen>
  )
}

/** Reports a choice and goes back. Does nothing while the screen is still opening or closing. */
export function choose(handOver: () => void) {
  if (!NavigationService.canRun('goBack')) return
  handOver()
  NavigationService.goBack()
}
