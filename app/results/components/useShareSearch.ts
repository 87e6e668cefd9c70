import { useState } from 'react'

import { Bitly } from '@/core/bitly'
import { useTexts } from '@/core/texts/i18n'
import { useAppSelector } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'
import { share } from '@/platform/share'
import { getSearchListParams } from '@/search/selectors'

const COPIED_FOR = 2000

/** Hands the listed search to other apps, or copies its link where there are none. */
export function useShareSearch() {
  const t = useTexts()
  const { pageUrl, shareContent } = useAppSelector(getSearchListParams)
  const { search_id } = useAppSelector(state => state.searchReducer)
  const [isRequestingShare, setIsRequestingShare] = useState(false)
  const [isCopied, setIsCopied] = useState(false)

  async function shareSearch() {
    if (isRequestingShare) return
    setIsRequestingShare(true)
    const link = await Bitly.shorten(pageUrl)
    setIsRequestingShare(false)
    firebase.analytics().logEvent('share_search_result', {
      search_id,
      screen_name: 'search_result',
      business_type: 'rent',
    })
    const outcome = await share({
      title: t('common.share'),
      dialogTitle: t('common.shareUsing'),
      message: `${shareContent} ${link}`,
    })
    if (outcome !== 'copied') return
    setIsCopied(true)
    setTimeout(() => setIsCopied(false), COPIED_FOR)
  }

  return { canShare: pageUrl !== '', shareSearch, isRequestingShare, isCopied }
}
