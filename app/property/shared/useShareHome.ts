import { useState } from 'react'

import { Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { UTM } from '@/core/constants'
import { Bitly } from '@/core/links/bitly'
import { makeQuery, originQuery } from '@/core/links/urls'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { share } from '@/platform/share'
import { toStayQuery } from '@/search/shared/homeUrl'
import type { SearchParams } from '@/search/types'

import { fetchShareCoupon } from '../coupons/couponActions'

interface SharedHome {
  id: string
  pageUrl: string
  shareContent: string
}

/**
 * Shares a home with the searched stay. `isSharing` is set until the short link is ready. The page of a hotel passes
 * its own `guests`, and the ages of their children are added to the link.
 */
export function useShareHome(guests?: Pick<SearchParams, 'numberOfGuests' | 'childAges'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const search = useAppSelector(state => state.searchReducer.search)
  const selectedId = useAppSelector(state => state.accommodationReducer.accommodationData?._id)
  const [isSharing, setIsSharing] = useState(false)

  async function shareHome({ id, pageUrl, shareContent }: SharedHome) {
    if (isSharing) return
    setIsSharing(true)
    const { nights, guest, ...stay } = toStayQuery(search)
    // Hotels sell nights, so a link to a hotel says when the stay was chosen in nights.
    if (guests && search.chosenNights) stay.searchType = 'daily'
    const party = guests ? { numberOfGuests: guests.numberOfGuests, childAges: guests.childAges.join(',') } : { guest }
    const query = makeQuery({ nights, ...party, ...stay, ...originQuery(UTM.SHARE_PROPERTY) })
    const link = await Bitly.shorten(pageUrl + query)
    setIsSharing(false)
    if (!link) return
    const message = `${shareContent} ${link}`
    const outcome = await share({ title: t('common.share'), dialogTitle: t('common.shareUsing'), message })
    if (outcome === 'dismissed') return
    if (outcome === 'copied') DropdownHolder.alert('success', '', t('searchPage.linkCopied'))
    // The coupon is for the selected home, so it is only requested if that home was shared.
    if (id !== selectedId) return
    // Android does not report when the share sheet closes, so the coupon is requested a moment later.
    setTimeout(() => void dispatch(fetchShareCoupon()), Layout.isAndroid ? 1000 : 0)
  }

  return { isSharing, shareHome }
}
