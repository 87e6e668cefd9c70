import { useAppSelector } from '@/core/state/redux'
import { getSearchListParams } from '@/search/selectors'

import { useShareResults } from '../shared/useShareResults'

/** Shares the results of the current search. */
export function useShareSearch() {
  const { pageUrl, shareContent } = useAppSelector(getSearchListParams)
  const id = useAppSelector(state => state.searchReducer.search_id)
  return useShareResults({ id, businessType: 'rent', pageUrl, shareContent })
}
