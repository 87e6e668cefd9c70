import { useEffect, useEffectEvent, useState } from 'react'

import type { Result } from '@/core/result'

/** What one card alone wants to know: asked when it is drawn, and again with `askAgain`. There is no answer meanwhile. */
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
