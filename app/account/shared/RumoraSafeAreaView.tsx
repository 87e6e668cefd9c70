import type { ComponentProps } from 'react'

import { RumoraScreen } from '@/components/RumoraScreen'

import { UpdatePhoneBanner } from '../profile/UpdatePhoneBanner'

/** The frame of the tabs, which ask for a phone number when the user has none. */
export function RumoraSafeAreaView({ children, ...frame }: ComponentProps<typeof RumoraScreen>) {
  return (
    <RumoraScreen {...frame}>
      <UpdatePhoneBanner />
      {children}
    </RumoraScreen>
  )
}
