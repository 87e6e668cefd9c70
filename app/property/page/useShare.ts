import { useAppDispatch, useAppSelector } from '@/core/state/redux'

import { getAccommodationData } from '../selectors'
import { useShareHome } from '../shared/useShareHome'
import { logOnPage } from './pageEvents'

/** Shares the home whose page is open, and logs an event. */
export function useShare() {
  const dispatch = useAppDispatch()
  const { data } = useAppSelector(getAccommodationData)
  const { isSharing, shareHome } = useShareHome()

  async function shareProperty() {
    dispatch(logOnPage('click_share'))
    if (data) await shareHome(data)
  }

  return { isSharing, shareProperty }
}
