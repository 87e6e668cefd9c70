import { useLayoutEffect, useState, type ReactElement, type ReactNode } from 'react'

import { report } from '@/platform/reports'

interface TrackingPerformanceProps {
  id: string
  children: ReactNode
}

/**
 * Reports how long its children take to be drawn for the first time. React's profiler does not work in released apps.
 */
export function TrackingPerformance({ id, children }: TrackingPerformanceProps) {
  const [start] = useState(() => performance.now())

  useLayoutEffect(() => {
    const duration = Math.round(performance.now() - start)
    // On the first drawing both durations are equal, because nothing can be reused.
    report('traces', id, { phase: 'mount', actualDuration: duration, baseDuration: duration })
  }, [id, start])

  return children
}

/** Makes the `layout` of a route, which reports how long the whole screen takes. */
export const tracked = (id: string) =>
  function TrackedScreen({ children }: { children: ReactElement }) {
    return <TrackingPerformance id={id}>{children}</TrackingPerformance>
  }
