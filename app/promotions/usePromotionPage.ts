import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'

import { fetchSpecialPromotion, updateSelectedPromotion } from './pageActions'
import type { PromotionState } from './reducer'
import { resetSelectedPromotion } from './updates'

/** The name of the promotion whose page has opened last. */
const nameOf = (slice?: PromotionState) => slice?.subjects?.UPDATE_SELECTED_PROMOTION

/**
 * What the page of a promotion shows; nothing until it begins to load. The slice holds a single promotion, which may be
 * that of a page over this one: meanwhile this one stays as it was, and it puts its own there again when it comes back.
 */
export function usePromotionPage(name = '') {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const slice = useAppSelector(state => state.promotionReducer)
  const [own, setOwn] = useState<PromotionState>()
  const isOwn = nameOf(slice) === name
  if (isOwn && slice !== own) setOwn(slice)
  const page = nameOf(own) === name ? own : undefined

  const load = () => void dispatch(fetchSpecialPromotion(name))

  const comeToFront = useEffectEvent(() => {
    if (!name) void NavigationService.waitFor('navigate').then(openPromotions)
    else if (isOwn) return
    else if (page?.selectedPromotion)
      dispatch(updateSelectedPromotion(name, page.selectedPromotion, page.specialAccommodationsFilter))
    else load()
  })
  useEffect(() => {
    if (isFocused) comeToFront()
  }, [isFocused, name])

  useEffect(() => () => dispatch(leavePromotion(name)), [dispatch, name])

  return { page, retry: load }
}

const leavePromotion =
  (name: string): AppThunk =>
  (dispatch, getState) => {
    if (nameOf(getState().promotionReducer) === name) dispatch(resetSelectedPromotion())
  }

export const openPromotions = () => NavigationService.navigate('Promotions')
