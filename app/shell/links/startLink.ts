import { useSyncExternalStore } from 'react'

import { createListeners } from '@/core/listeners'
import { navigationRef } from '@/core/navigation'
import { wait } from '@/core/time/wait'
import { withinTime } from '@/core/time/withinTime'

/** Milliseconds by which a link delays its navigation, so that the current page can settle. */
export const LINK_DELAY = 500
export const PAGE_DELAY = 50

/** Milliseconds in which a page slides in. */
const SLIDE_TIME = 500
/** Milliseconds for which the splash waits for the page. */
const PAGE_TIME = 10_000

let isOpening = false
const listeners = createListeners()

function setOpening(next: boolean) {
  isOpening = next
  listeners.call()
}

/** Whether the link that has started the app has yet to open its page. Until then the splash covers the tabs. */
export const useStartLink = () => useSyncExternalStore(listeners.add, () => isOpening)

export const expectStartLink = () => setOpening(true)

/** Ends the splash once the link has led to its page, or after a while. */
export async function endStartLink(opening: Promise<unknown>) {
  if (!isOpening) return
  await withinTime(opening, PAGE_TIME)
  await wait(LINK_DELAY + PAGE_DELAY)
  if (navigationRef.getRootState()?.index) await wait(SLIDE_TIME)
  setOpening(false)
}
