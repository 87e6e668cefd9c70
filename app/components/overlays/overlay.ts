import { useSyncExternalStore } from 'react'

import { createListeners } from '@/core/listeners'

interface Closable {
  /** Called once when the overlay closes, whatever the reason. */
  onClose?: () => void
}

interface ShownOverlay<Config> {
  id: number
  isOpen: boolean
  config: Config
  /** Closes the overlay, unless another one has already replaced it. `report` is called before `onClose`. */
  close: (report?: () => void) => void
}

/** Creates the state of an overlay that is drawn once in the app root and can be opened from anywhere. */
export function createOverlay<Config extends Closable>() {
  let shown: ShownOverlay<Config> | undefined
  const hosts = createListeners()

  function change(next: ShownOverlay<Config>) {
    shown = next
    hosts.call()
  }

  function close(id: number, report?: () => void) {
    if (shown?.id !== id || !shown.isOpen) return
    const { onClose } = shown.config
    change({ ...shown, isOpen: false })
    report?.()
    onClose?.()
  }

  return {
    useShown: () => useSyncExternalStore(hosts.add, () => shown),

    /** Opens the overlay. If it is already open, its content is replaced. */
    show: (config: Config) => {
      const id = (shown?.id ?? 0) + 1
      if (!hosts.isEmpty()) change({ id, isOpen: true, config, close: report => close(id, report) })
    },

    /** Changes the configuration of the open overlay. Returns false if none is open. */
    update: (patch: Partial<Config>) => {
      if (!shown?.isOpen) return false
      change({ ...shown, config: { ...shown.config, ...patch } })
      return true
    },

    hide: () => shown?.close(),
  }
}
