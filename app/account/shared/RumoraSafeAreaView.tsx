import type { ComponentProps } from 'react'

import { RumoraScreen } from '@/components/RumoraScreen'

import { UpdatePhoneBanner } from '../profile/UpdatePhoneBanner'

/** The layout of a tab, with a banner for users who have no phone number yet. */
export function RumoraSafeAreaView({ children, ...frame }: ComponentProps<typeof RumoraScreen>) {
  return (
    <RumoraScreen {...frame}>
      <UpdatePhoneBanner />
      {children}
    </RumoraScreen>
  )
}
