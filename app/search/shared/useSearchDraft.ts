import { useState } from 'react'

import { clock } from '@/core/time/clock'
import { useClock } from '@/core/time/useClock'

import { moveDraftToPossibleDays, type SearchDraft } from './searchDraft'

/** The props of a field in a search form. */
export interface DraftProps {
  draft: SearchDraft
  change: (step: (draft: SearchDraft) => SearchDraft) => void
}

/**
 * The search that is being edited in a form. Dates that have passed are moved before every change, and when a new day
 * begins.
 */
export function useSearchDraft(start: () => SearchDraft) {
  const [draft, setDraft] = useState(start)
  const change: DraftProps['change'] = step => setDraft(before => step(moveDraftToPossibleDays(before)))

  /** Moves dates that have passed and returns the draft. */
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
