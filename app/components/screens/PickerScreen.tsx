import type { ComponentProps, ReactNode } from 'react'

import { NavigationService } from '@/core/navigation'

import { RumoraHeader } from '../RumoraHeader'
import { RumoraNavigationButton } from '../RumoraNavigationButton'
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

/** Hands a choice over and goes back; nothing at all while the screen is still opening or leaving. */
export function choose(handOver: () => void) {
  if (!NavigationService.canRun('goBack')) return
  handOver()
  NavigationService.goBack()
}
