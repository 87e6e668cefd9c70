import { useSyncExternalStore } from 'react'

import { createListeners } from '@/core/listeners'
import { navigationRef } from '@/core/navigation'
import { wait } from '@/core/time/wait'
import { withinTime } from '@/core/time/withinTime'

/** The delay before most links open their screen, in milliseconds. In this time, the current animation can end. */
export const LINK_DELAY = 500
/** The shorter delay for some links, such as those to bookings and web pages, in milliseconds. */
export const PAGE_DELAY = 50

/** The duration of the animation when a page opens, in milliseconds. */
const SLIDE_TIME = 500
/** The longest time that the splash waits for the linked page, in milliseconds. */
const PAGE_TIME = 10_000

let isOpening = false
const listeners = createListeners()

function setOpening(next: boolean) {
  isOpening = next
  listeners.call()
}

/** Returns true while the link that started the app is being opened. During this time, the splash covers the tabs. */
export const useStartLink = () => useSyncExternalStore(listeners.add, () => isOpening)

export const expectStartLink = () => setOpening(true)

/** Ends the splash once the link has opened its page, or after `PAGE_TIME`. */
export async function endStartLink(opening: Promise<unknown>) {
  if (!isOpening) return
  await withinTime(opening, PAGE_TIME)
  await wait(LINK_DELAY + PAGE_DELAY)
  if (navigationRef.getRootState()?.index) await wait(SLIDE_TIME)
  setOpening(false)
}
