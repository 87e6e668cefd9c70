import type { ReactNode } from 'react'

import { RumoraScreen } from '@/components/RumoraScreen'

import { UpdatePhoneBanner } from '../components/UpdatePhoneBanner'

/** The frame of the tabs, which ask for a phone number when the user has none. */
export function RumoraSafeAreaView({ children }: { children: ReactNode }) {
  return (
    <RumoraScreen>
      <UpdatePhoneBanner />
      {children}
    </RumoraScreen>
  )
}
