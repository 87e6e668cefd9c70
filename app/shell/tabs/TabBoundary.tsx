import type { ReactNode } from 'react'

import { FailureBoundary } from '@/components/FailureBoundary'
import { FailureView } from '@/components/FailureView'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { useAppDispatch } from '@/core/state/redux'

import { initialLoad } from '../start/initialLoad'

/** Catches errors while a tab is rendered. A retry also repeats the initial load, because its data may be the cause. */
export function TabBoundary({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch()
  return (
    <FailureBoundary
      renderFailure={retry => (
        <RumoraScreen header={<RumoraHeader />}>
          <FailureView reason={DEFAULT_ERROR_MESSAGE} onRetry={() => dispatch(initialLoad()).finally(retry)} />
        </RumoraScreen>
      )}
    >
      {children}
    </FailureBoundary>
  )
}
