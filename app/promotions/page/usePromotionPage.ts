import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { clock } from '@/core/time/clock'
import { useClock } from '@/core/time/useClock'

import { moveFilterToPossibleDays } from '../homes/filter'
import { toFilterQuery } from '../homes/filterQuery'
import type { PromotionState } from '../reducer'
import type { PromotionParams } from '../routes'
import type { PromotionRecord, SpecialAccommodationsFilter } from '../types'
import { resetSelectedPromotion } from '../updates'
import { changeFilter, fetchSpecialPromotion, updateSelectedPromotion } from './pageActions'

/** Returns the name of the promotion that the store holds or is loading. */
const selectedNameIn = (slice?: PromotionState) => slice?.subjects?.UPDATE_SELECTED_PROMOTION

/**
 * Loads the data of a promotion's page. The store holds only one promotion, which is replaced when another page opens.
 * So each page keeps a copy, and puts it back into the store when the guest returns.
 */
export function usePromotionPage(params: PromotionParams = {}, isPremium = false) {
  const name = params.promotionURL || params.routeParam?.[0] || ''
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const slice = useAppSelector(state => state.promotionReducer)
  const [own, setOwn] = useState<PromotionState>()
  const isOwn = selectedNameIn(slice) === name
  if (isOwn && slice !== own) setOwn(slice)
  const page = selectedNameIn(own) === name ? own : undefined

  const load = () => void dispatch(fetchSpecialPromotion(name, params, isPremium))

  const comeToFront = useEffectEvent(() => {
    if (!name) void NavigationService.waitFor('navigate').then(openPromotions)
    else if (page?.selectedPromotion)
      dispatch(showAgain(name, page.selectedPromotion, page.specialAccommodationsFilter))
    else if (!isOwn) load()
  })
  const firstDay = useClock(clock.firstCheckIn)
  useEffect(() => {
    if (isFocused) comeToFront()
  }, [isFocused, name, firstDay])

  const filter = page?.specialAccommodationsFilter
  const cities = page?.citiesSpecialAccommodations
  useEffect(() => {
    if (filter && cities) navigation.setParams(toFilterQuery(filter, cities))
  }, [navigation, filter, cities])

  useEffect(() => () => dispatch(leavePromotion(name)), [dispatch, name])

  return { name, page, retry: load }
}

/** Puts the promotion back into the store if another one has replaced it, and moves past dates to later days. */
const showAgain =
  (name: string, promotion: PromotionRecord, filter: SpecialAccommodationsFilter | null): AppThunk =>
  (dispatch, getState) => {
    const possible = filter && moveFilterToPossibleDays(filter)
    if (selectedNameIn(getState().promotionReducer) !== name)
      dispatch(updateSelectedPromotion(name, promotion, possible))
    else if (possible && possible !== filter) dispatch(changeFilter(possible))
  }

const leavePromotion =
  (name: string): AppThunk =>
  (dispatch, getState) => {
    if (selectedNameIn(getState().promotionReducer) === name) dispatch(resetSelectedPromotion())
  }

export const openPromotions = () => NavigationService.navigate('Promotions')
