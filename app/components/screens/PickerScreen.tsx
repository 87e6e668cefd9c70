import type { ReactNode } from 'react'

import { NavigationService } from '@/core/navigation'

import { RumoraHeader } from '../RumoraHeader'
import { RumoraNavigationButton } from '../RumoraNavigationButton'
import { RumoraScreen } from '../RumoraScreen'

/** The frame of a screen with a list to choose from. Its close button changes nothing. */
export function PickerScreen({ title, children }: { title: string; children: ReactNode }) {
  return (
    <RumoraScreen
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
