import { useEffect, useEffectEvent, useState } from 'react'

import type { Result } from '@/core/result'

/** Data that one card alone needs: asked for when it is drawn, and again by `askAgain`. There is no answer meanwhile. */
export function useAnswer<Data>(ask: () => Promise<Result<Data>>) {
  const [answer, setAnswer] = useState<Result<Data>>()
  const start = useEffectEvent(() => void ask().then(setAnswer))
  useEffect(() => start(), [])

  function askAgain() {
    setAnswer(undefined)
    void ask().then(setAnswer)
  }
  return { answer, askAgain }
}
