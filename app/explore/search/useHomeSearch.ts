import { useEffect, useState } from 'react'

import { useAppDispatch } from '@/core/state/redux'
import { clock } from '@/core/time/clock'
import { useClock } from '@/core/time/useClock'
import { findAccommodation } from '@/search/shared/findAccommodation'
import { moveDraftToPossibleDays, type SearchDraft } from '@/search/shared/searchDraft'
import { useSearchDraft } from '@/search/shared/useSearchDraft'

import { homeDraft, reloadedDraft } from './homeDraft'
import { useReloadedQuery } from './useReloadedQuery'

/** The dates that were chosen last, for when the home tab is drawn again. */
let chosenDates: SearchDraft['dates'] | undefined

/** The search form of the home tab. It is kept while its results are open. */
export function useHomeSearch() {
  const dispatch = useAppDispatch()
  const reloaded = useReloadedQuery('accommodationList')
  const { draft, change, settle } = useSearchDraft(() => {
    if (reloaded) return reloadedDraft(reloaded)
    const start = homeDraft()
    return moveDraftToPossibleDays({ ...start, dates: chosenDates ?? start.dates })
  })

  // If the first possible day moves back, the device's clock was fast and all dates were wrong.
  const firstDay = useClock(clock.firstCheckIn)
  const [lastFirstDay, setLastFirstDay] = useState(firstDay)
  if (firstDay !== lastFirstDay) {
    setLastFirstDay(firstDay)
    if (firstDay < lastFirstDay) change(before => ({ ...before, dates: homeDraft().dates }))
  }

  useEffect(() => {
    chosenDates = draft.dates
  }, [draft.dates])

  return { draft, change, find: () => dispatch(findAccommodation(settle(), 'home')) }
}
