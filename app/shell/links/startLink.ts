import { useSyncExternalStore } from 'react'

import { navigationRef } from '@/core/navigation'
import { withinTime } from '@/core/withinTime'

/** In milliseconds. Delays the navigation until the current page has settled. */
export const LINK_DELAY = 500
export const PAGE_DELAY = 50

/** Milliseconds in which a page slides in. */
const SLIDE = 500
/** Milliseconds for which the splash waits for a page. */
const PATIENCE = 5000

let isOpening = false
const listeners = new Set<() => void>()

function set(next: boolean) {
  isOpening = next
  listeners.forEach(listener => listener())
}

const follow = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Whether the link that has started the app is still to open its page. Until then the splash covers the tabs. */
export const useStartLink = () => useSyncExternalStore(follow, () => isOpening)

export const expectStartLink = () => set(true)

/** Ends the splash once the link has led to its page, or after a while. */
export async function endStartLink(opening: Promise<unknown>) {
  if (!isOpening) return
  await withinTime(opening, PATIENCE)
  await pass(LINK_DELAY + PAGE_DELAY)
  if (navigationRef.getRootState()?.index) await pass(SLIDE)
  set(false)
}

const pass = (time: number) => new Promise(resolve => setTimeout(resolve, time))
