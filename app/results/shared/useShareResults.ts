import { firebase } from '@/platform/firebase'

import { useShareLink } from './useShareLink'

interface SharedSearch {
  id: string
  businessType: 'rent' | 'buy'
  pageUrl: string
  shareContent: string
}

export const useShareResults = ({ id, businessType, pageUrl, shareContent }: SharedSearch) =>
  useShareLink({
    pageUrl,
    shareContent,
    onShare: () =>
      firebase.analytics().logEvent('share_search_result', {
        search_id: id,
        screen_name: 'search_result',
        business_type: businessType,
      }),
  })
