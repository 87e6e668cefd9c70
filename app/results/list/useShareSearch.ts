import { useAppSelector } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'
import { getSearchListParams } from '@/search/selectors'

import { useShareLink } from '../shared/useShareLink'

/** Shares the listed search. */
export function useShareSearch() {
  const { pageUrl, shareContent } = useAppSelector(getSearchListParams)
  const search_id = useAppSelector(state => state.searchReducer.search_id)
  const onShare = () =>
    firebase.analytics().logEvent('share_search_result', {
      search_id,
      screen_name: 'search_result',
      business_type: 'rent',
    })
  return useShareLink({ pageUrl, shareContent, onShare })
}
