import { useLayoutEffect, useState, type ReactElement, type ReactNode } from 'react'

import { report } from '@/platform/reports'

interface TrackingPerformanceProps {
  id: string
  children: ReactNode
}

/** Reports how long its children take to be drawn for the first time. React's own profiler is silent in a released app. */
export function TrackingPerformance({ id, children }: TrackingPerformanceProps) {
  const [start] = useState(() => performance.now())

  useLayoutEffect(() => {
    const duration = Math.round(performance.now() - start)
    // On the first drawing both durations are equal, because nothing can be reused.
    report('traces', id, { phase: 'mount', actualDuration: duration, baseDuration: duration })
  }, [id, start])

  return children
}

/** For a whole screen: the `layout` of its route. */
export const tracked = (id: string) =>
  function TrackedScreen({ children }: { children: ReactElement }) {
    return <TrackingPerformance id={id}>{children}</TrackingPerformance>
  }
