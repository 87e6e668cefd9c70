import { useAppSelector } from '@/core/state/redux'
import { getSearchListParams } from '@/search/selectors'

import { useShareResults } from '../shared/useShareResults'

export function useShareSearch() {
  const { pageUrl, shareContent } = useAppSelector(getSearchListParams)
  const id = useAppSelector(state => state.searchReducer.search_id)
  return useShareResults({ id, businessType: 'rent', pageUrl, shareContent })
}
