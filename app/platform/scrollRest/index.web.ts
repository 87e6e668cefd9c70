import { startTransition, useEffect, useState } from 'react'

import type { UseScrollRest, WhenScrollRests } from './types'

/** Milliseconds without a scroll event after which scrolling has ended. */
const REST_TIME = 150

let timer: ReturnType<typeof setTimeout> | undefined
const waiting = new Set<() => void>()

document.addEventListener('scroll', postpone, { capture: true, passive: true })

function postpone() {
  clearTimeout(timer)
  timer = setTimeout(() => {
    timer = undefined
    const ready = [...waiting]
    waiting.clear()
    startTransition(() => ready.forEach(callBack => callBack()))
  }, REST_TIME)
}

export const whenScrollRests: WhenScrollRests = callBack => {
  if (timer === undefined) return void callBack()
  waiting.add(callBack)
  return () => void waiting.delete(callBack)
}

export const useScrollRest: UseScrollRest = () => {
  const [hasRested, setRested] = useState(timer === undefined)
  useEffect(() => (hasRested ? undefined : whenScrollRests(() => setRested(true))), [hasRested])
  return hasRested
}
