import { useDeferredValue, type ReactNode } from 'react'

import { CustomActivityIndicator } from './CustomActivityIndicator'

/** Shows a spinner before it renders its children, so that slow content does not delay the opening of the screen. */
export function Deferred({ children }: { children: ReactNode }) {
  const isReady = useDeferredValue(true, false)
  return isReady ? children : <CustomActivityIndicator />
}
