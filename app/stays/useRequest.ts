import { useEffect, useEffectEvent, useState } from 'react'

import type { Result } from '@/core/http/result'

/** Loads data for a single component when it mounts, and again with `reload`. The result is undefined while loading. */
export function useRequest<Data>(load: () => Promise<Result<Data>>) {
  const [result, setResult] = useState<Result<Data>>()
  const start = useEffectEvent(() => void load().then(setResult))
  useEffect(() => start(), [])

  function reload() {
    setResult(undefined)
    void load().then(setResult)
  }
  return { result, reload }
}
