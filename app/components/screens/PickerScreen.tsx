import type { ComponentProps, ReactNode } from 'react'

import { NavigationService } from '@/core/navigation'

import { RumoraNavigationButton } from '../buttons/RumoraNavigationButton'
import { RumoraHeader } from '../RumoraHeader'
import { RumoraScreen } from '../RumoraScreen'

interface PickerScreenProps extends Pick<ComponentProps<typeof RumoraScreen>, 'extendsToBottom'> {
  title: string
  children: ReactNode
}

/** A screen with a list of choices. Its close button goes back without a choice. */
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

/** Calls `report` and goes back. Does nothing if the app has just gone back, so that a double tap counts only once. */
export function choose(report: () => void) {
  if (!NavigationService.canRun('goBack')) return
  report()
  NavigationService.goBack()
}
