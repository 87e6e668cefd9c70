import { useDeferredValue, type ReactNode } from 'react'

import { CustomActivityIndicator } from './CustomActivityIndicator'

/** Content that takes long to draw: it is built behind a spinner, while its screen already moves in. */
export function Deferred({ children }: { children: ReactNode }) {
  const isReady = useDeferredValue(true, false)
  return isReady ? children : <CustomActivityIndicator />
}
