import { useSyncExternalStore } from 'react'

import { createListeners } from '@/core/listeners'

export interface Notice {
  id: string
  title: string
  buttons: { id: string; title: string }[]
  /** The name of a screen that shows the same information. The notice is hidden while that screen is visible. */
  hiddenOn?: string
  /** The data of the notification that the notice shows. */
  data?: Record<string, unknown>
  /** Called with the id of the pressed button, or without an id when the notice itself was pressed. */
  onPress: (button?: string) => void
}

let shown: Notice[] = []
const listeners = createListeners()

function setNotices(next: Notice[]) {
  shown = next
  listeners.call()
}

/** The notices that stay above the app until they are dismissed, the newest first. */
export const notices = {
  /** Shows a notice. It replaces a notice with the same id. */
  show: (notice: Notice) => setNotices([notice, ...shown.filter(({ id }) => id !== notice.id)]),
  dismiss: (id: string) => setNotices(shown.filter(notice => notice.id !== id)),
  list: () => shown,
}

export const useNotices = () => useSyncExternalStore(listeners.add, () => shown)
