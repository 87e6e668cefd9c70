import { useState } from 'react'

import { clock } from '@/core/time/clock'
import { useClock } from '@/core/time/useClock'

import { moveDraftToPossibleDays, type SearchDraft } from './searchDraft'

/** The props of each row of a search form. */
export interface DraftProps {
  draft: SearchDraft
  change: (step: (draft: SearchDraft) => SearchDraft) => void
}

/** The search in an open form. Dates that have passed are moved when a new day begins, and before every change. */
export function useSearchDraft(start: () => SearchDraft) {
  const [draft, setDraft] = useState(start)
  const change: DraftProps['change'] = step => setDraft(before => step(moveDraftToPossibleDays(before)))

  /** Returns the search after moving dates that have passed. */
  function settle() {
    const settled = moveDraftToPossibleDays(draft)
    setDraft(settled)
    return settled
  }

  const firstDay = useClock(clock.firstCheckIn)
  const [lastFirstDay, setLastFirstDay] = useState(firstDay)
  if (firstDay !== lastFirstDay) {
    setLastFirstDay(firstDay)
    settle()
  }

  return { draft, change, settle }
}
