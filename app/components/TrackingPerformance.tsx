import { useLayoutEffect, useState, type ReactElement, type ReactNode } from 'react'

import { report } from '@/platform/reports'

interface TrackingPerformanceProps {
  id: string
  children: ReactNode
}

/**
 * Reports how long the first rendering of its children takes. React's `Profiler` cannot do this, because it does not
 * work in production builds.
 */
export function TrackingPerformance({ id, children }: TrackingPerformanceProps) {
  const [start] = useState(() => performance.now())

  useLayoutEffect(() => {
    const duration = Math.round(performance.now() - start)
    // The two durations can only differ in later renderings, which reuse earlier results.
    report('traces', id, { phase: 'mount', actualDuration: duration, baseDuration: duration })
  }, [id, start])

  return children
}

/** Creates a `layout` for a route. It reports how long the first rendering of the screen takes. */
export const tracked = (id: string) =>
  function TrackedScreen({ children }: { children: ReactElement }) {
    return <TrackingPerformance id={id}>{children}</TrackingPerformance>
  }
