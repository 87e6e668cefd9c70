import { startTransition, useEffect, useState } from 'react'

import type { UseScrollRest } from './types'

/** Milliseconds without scrolling after which a list is at rest. */
const REST_TIME = 150

let timer: ReturnType<typeof setTimeout> | undefined
const waiting = new Set<() => void>()

document.addEventListener('scroll', postpone, { capture: true, passive: true })

function postpone() {
  clearTimeout(timer)
  timer = setTimeout(() => {
    timer = undefined
    startTransition(() => waiting.forEach(tell => tell()))
  }, REST_TIME)
}

export const useScrollRest: UseScrollRest = () => {
  const [hasRested, setRested] = useState(timer === undefined)
  useEffect(() => {
    if (hasRested) return
    const tell = () => setRested(true)
    if (timer === undefined) return tell()
    waiting.add(tell)
    return () => void waiting.delete(tell)
  }, [hasRested])
  return hasRested
}
