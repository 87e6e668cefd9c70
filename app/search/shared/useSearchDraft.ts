import { useState } from 'react'

import { fromPossibleDays, type SearchDraft } from './searchDraft'

/** What each row of a search form takes. */
export interface DraftProps {
  draft: SearchDraft
  change: (step: (draft: SearchDraft) => SearchDraft) => void
}

/** The search in a form that is open. Whatever the user does, dates that have passed meanwhile move on first. */
export function useSearchDraft(start: () => SearchDraft) {
  const [draft, setDraft] = useState(start)
  const change: DraftProps['change'] = step => setDraft(before => step(fromPossibleDays(before)))

  /** Gives the search as the user sees it from now on. */
  function settle() {
    const settled = fromPossibleDays(draft)
    setDraft(settled)
    return settled
  }
  return { draft, change, settle }
}
