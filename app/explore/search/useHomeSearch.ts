import { useEffect, useState } from 'react'

import { useAppDispatch } from '@/core/state/redux'
import { clock } from '@/core/time/clock'
import { useClock } from '@/core/time/useClock'
import { findAccommodation } from '@/search/shared/findAccommodation'
import { moveDraftToPossibleDays, type SearchDraft } from '@/search/shared/searchDraft'
import { useSearchDraft } from '@/search/shared/useSearchDraft'

import { homeDraft, reloadedDraft } from './homeDraft'
import { useReloadedQuery } from './useReloadedQuery'

/** The dates that were selected last. They are restored when the home tab is mounted again. */
let chosenDates: SearchDraft['dates'] | undefined

/** The state of the search form on the home tab. */
export function useHomeSearch() {
  const dispatch = useAppDispatch()
  const reloaded = useReloadedQuery('accommodationList')
  const { draft, change, settle } = useSearchDraft(() => {
    if (reloaded) return reloadedDraft(reloaded)
    const start = homeDraft()
    return moveDraftToPossibleDays({ ...start, dates: chosenDates ?? start.dates })
  })

  const firstDay = useClock(clock.firstCheckIn)
  const [lastFirstDay, setLastFirstDay] = useState(firstDay)
  if (firstDay !== lastFirstDay) {
    setLastFirstDay(firstDay)
    // An earlier day means that the device's clock was ahead, so the dates are reset.
    if (firstDay < lastFirstDay) change(before => ({ ...before, dates: homeDraft().dates }))
  }

  useEffect(() => {
    chosenDates = draft.dates
  }, [draft.dates])

  return { draft, change, find: () => dispatch(findAccommodation(settle(), 'home')) }
}
