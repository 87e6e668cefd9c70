import { useEffect, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { choose } from '@/components/screens/PickerScreen'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { LatestRun } from '@/core/http/latestRun'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'
import { getPosition } from '@/platform/position'

import { lookUpPlace } from '../destinations/placeLookup'
import type { SearchLocation } from '../types'

const NEAR_ME = 'near me'

interface DestinationChoice {
  onSelectLocation: (location: SearchLocation) => void
  /** Keeps the picker open after a selection, because the caller opens the next screen itself. */
  dontGoBack?: boolean
}

/** Passes the selected destination to `onSelectLocation`, after looking up its coordinates if necessary. */
export function useDestinationChoice({ onSelectLocation, dontGoBack }: DestinationChoice) {
  const t = useTexts()
  const [lookUp] = useState(() => new LatestRun())
  const [lookedUp, setLookedUp] = useState<string>()
  useEffect(() => () => lookUp.cancel(), [lookUp])

  function cancelLookUp() {
    lookUp.cancel()
    setLookedUp(undefined)
  }

  function handOver(location: SearchLocation) {
    if (!dontGoBack) choose(() => onSelectLocation(location))
    else if (NavigationService.canRun('navigate')) onSelectLocation(location)
  }

  /** Passes on the location that was found, unless the lookup has been cancelled. */
  async function handOverFound(id = '', found: Promise<SearchLocation | undefined>, failure: string) {
    const signal = lookUp.start()
    setLookedUp(id)
    const location = await found
    if (signal.aborted) return
    setLookedUp(undefined)
    if (location) handOver(location)
    else DropdownHolder.alert('error', failure)
  }

  async function findMe(): Promise<SearchLocation | undefined> {
    const position = await getPosition()
    if (!position) return undefined
    const { latitude, longitude } = position
    return { name: t('searchBox.nearYou'), category: 'others', latitude, longitude }
  }

  function select(location: SearchLocation) {
    dismissKeyboard()
    cancelLookUp()
    if (location.category === 'google') void handOverFound(location.id, lookUpPlace(location), DEFAULT_ERROR_MESSAGE)
    else handOver(location)
  }

  function selectNearMe() {
    dismissKeyboard()
    void handOverFound(NEAR_ME, findMe(), t('notif.errorGetLocation'))
  }

  return {
    select,
    selectNearMe,
    cancelLookUp,
    /** The id of the place whose coordinates are being looked up. */
    lookedUp,
    isFindingMe: lookedUp === NEAR_ME,
  }
}
