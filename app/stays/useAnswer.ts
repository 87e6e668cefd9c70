import { useEffect, useEffectEvent, useState } from 'react'

import type { Result } from '@/core/http/result'

/**
 * Loads data that only one card needs, when the card is drawn and again with `askAgain`. The data is undefined while it
 * loads.
 */
export function useAnswer<Data>(load: () => Promise<Result<Data>>) {
  const [answer, setAnswer] = useState<Result<Data>>()
  const start = useEffectEvent(() => void load().then(setAnswer))
  useEffect(() => start(), [])

  function askAgain() {
    setAnswer(undefined)
    void load().then(setAnswer)
  }
  return { answer, askAgain }
}
