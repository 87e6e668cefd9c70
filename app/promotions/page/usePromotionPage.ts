import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { clock } from '@/core/time/clock'
import { useClock } from '@/core/time/useClock'

import { moveFilterToPossibleDays } from '../homes/filter'
import { toFilterQuery } from '../homes/filterAddress'
import type { PromotionState } from '../reducer'
import type { PromotionParams } from '../routes'
import type { PromotionRecord, SpecialAccommodationsFilter } from '../types'
import { resetSelectedPromotion } from '../updates'
import { changeFilter, fetchSpecialPromotion, updateSelectedPromotion } from './pageActions'

/** The name of the promotion that was opened last. */
const nameOf = (slice?: PromotionState) => slice?.subjects?.UPDATE_SELECTED_PROMOTION

/**
 * The data of a promotion's page; undefined until it loads. The store has a single promotion, which can belong to a
 * page above this one. Meanwhile this page keeps its data, and it restores it in the store when it returns.
 */
export function usePromotionPage(params: PromotionParams = {}, isPremium = false) {
  const name = params.promotionURL || params.routeParam?.[0] || ''
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const slice = useAppSelector(state => state.promotionReducer)
  const [own, setOwn] = useState<PromotionState>()
  const isOwn = nameOf(slice) === name
  if (isOwn && slice !== own) setOwn(slice)
  const page = nameOf(own) === name ? own : undefined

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

/** Selects the promotion again when another one was opened meanwhile, and moves dates that have passed. */
const showAgain =
  (name: string, promotion: PromotionRecord, filter: SpecialAccommodationsFilter | null): AppThunk =>
  (dispatch, getState) => {
    const possible = filter && moveFilterToPossibleDays(filter)
    if (nameOf(getState().promotionReducer) !== name) dispatch(updateSelectedPromotion(name, promotion, possible))
    else if (possible && possible !== filter) dispatch(changeFilter(possible))
  }

const leavePromotion =
  (name: string): AppThunk =>
  (dispatch, getState) => {
    if (nameOf(getState().promotionReducer) === name) dispatch(resetSelectedPromotion())
  }

export const openPromotions = () => NavigationService.navigate('Promotions')
