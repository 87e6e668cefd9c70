import { useRef, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { useTexts } from '@/core/texts/i18n'

/** Covers the screen with a spinner while a task runs. Tasks that are started in the meantime are ignored. */
export function useCover() {
  const t = useTexts()
  const [isBusy, setIsBusy] = useState(false)
  const isRunning = useRef(false)

  async function cover(work: () => Promise<unknown>) {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    await work().catch(() => DropdownHolder.alert('error', '', t('alert.errorOccurred.checkConnection')))
    isRunning.current = false
    setIsBusy(false)
  }

  return { isBusy, cover }
}
