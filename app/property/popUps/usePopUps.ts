import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { showPopUpEndContract } from '@/core/state/actions'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'

import { getAreRoomsKnown, getCanRequestViewing } from '../page/pageSelectors'
import { getAccommodationRooms } from '../selectors'

type PopUpName = 'info' | 'endOfContract' | 'banner'

/** How long the banner waits before it appears, in milliseconds. */
const BANNER_PAUSE = 180_000

interface PopUpSettings {
  /** Whether the info pop-up has content. */
  hasInfo: boolean
  /** Whether the stay would end after the rental contract of the home. */
  isPastContract: boolean
}

/** Decides which of the three pop-ups is open. Only one opens at a time, and only while the page is focused. */
export function usePopUps({ hasInfo, isPastContract }: PopUpSettings) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const [infoStage, setInfoStage] = useState<'due' | 'closed' | 'gone'>('due')
  const banner = useBanner(!hasInfo || infoStage === 'gone')

  const hasRooms = useAppSelector(state => getAccommodationRooms(state).length > 0)
  const areRoomsKnown = useAppSelector(getAreRoomsKnown)
  const isAskedFor = useAppSelector(state => state.appReducer.showPopUpEndContract)
  const [isContractRead, setIsContractRead] = useState(false)
  const isContractDue =
    isPastContract &&
    ((areRoomsKnown && !hasRooms && !isContractRead) || (isAskedFor && (!banner.isPossible || banner.count > 0)))

  const due: Record<PopUpName, boolean> = {
    info: hasInfo && infoStage === 'due',
    endOfContract: isContractDue,
    banner: banner.isDue,
  }
  const [open, setOpen] = useState<PopUpName>()
  const next = (Object.keys(due) as PopUpName[]).find(popUp => due[popUp])
  if (!open && next && isFocused) setOpen(next)

  const shown = (popUp: PopUpName, handleClose: () => void, onHidden?: () => void) => ({
    isVisible: isFocused && open === popUp && due[popUp],
    handleClose,
    handleAfterClose() {
      setOpen(undefined)
      // If the pop-up is still due, it is only covered by another screen, and opens again later.
      if (!due[popUp]) onHidden?.()
    },
  })

  return {
    info: shown(
      'info',
      () => setInfoStage('closed'),
      () => setInfoStage('gone'),
    ),
    endOfContract: shown('endOfContract', () => {
      setIsContractRead(true)
      dispatch(showPopUpEndContract(false))
    }),
    banner: shown('banner', banner.close),
    isInfoClosed: infoStage !== 'due',
    endBanner: banner.end,
  }
}

/**
 * Decides when the banner that offers a viewing appears. For a monthly stay, it appears once after a pause. For a
 * yearly stay, it appears at once, and again after a pause.
 */
function useBanner(isFree: boolean) {
  const isPossible = useAppSelector(getCanRequestViewing)
  const stay = useAppSelector(state => state.searchReducer.search.stayDurationType)
  const isLoggedIn = useAppSelector(state => state.userReducer.isLoggedIn)
  const [count, setCount] = useState(0)
  const [isDue, setIsDue] = useState(false)

  const pauses = { daily: [], monthly: [BANNER_PAUSE], yearly: [0, BANNER_PAUSE] }
  const pause = isPossible && isFree ? pauses[stay][count] : undefined
  useEffect(() => {
    if (pause === undefined) return
    const timer = setTimeout(() => setIsDue(true), pause)
    return () => clearTimeout(timer)
  }, [pause, count, isLoggedIn])

  return {
    isPossible,
    // `pause` becomes undefined when the user changes to a stay without a banner.
    isDue: isDue && pause !== undefined,
    count,
    close: () => {
      setIsDue(false)
      setCount(before => before + 1)
    },
    /** Stops the banner after the user has requested a viewing. */
    end: () => {
      setIsDue(false)
      setCount(2)
    },
  }
}
