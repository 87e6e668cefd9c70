import { CommonActions, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'

import { fetchAccommodationData, fetchKPRData, updateSelectedAccommodation } from '../actions'
import { getAccommodationData } from '../selectors'
import type { KPRBank } from '../types'

/**
 * Loads the selected home and the banks that offer mortgages. After a browser reload, the home is identified by the
 * `urlName` in the URL.
 */
export function useSaleProperty(urlName?: string) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const known = useAppSelector(state => state.buySellReducer.selectedAccommodation)
  const error = useAppSelector(state => state.buySellReducer.accommodationDataError)
  const property = useAppSelector(getAccommodationData)
  const [banks, setBanks] = useState<KPRBank[]>([])
  /** Why there are no banks. */
  const [banksFailure, setBanksFailure] = useState<string>()

  const [opened] = useState(urlName)
  useEffect(() => void dispatch(selectHome(opened)), [dispatch, opened])
  useEffect(() => {
    if (!known) return
    navigation.dispatch(CommonActions.setParams({ home: known.urlName }))
    void dispatch(loadProperty())
  }, [dispatch, navigation, known])

  const [attempt, setAttempt] = useState(0)
  const hasBanks = banks.length > 0
  useEffect(() => {
    if (hasBanks) return
    void dispatch(fetchKPRData()).then(result => {
      if (result.status === 'failed') return setBanksFailure(result.reason)
      setBanks(result.data)
      if (result.data.length === 0) setBanksFailure(DEFAULT_ERROR_MESSAGE)
    })
  }, [dispatch, hasBanks, attempt])

  function retryBanks() {
    setBanksFailure(undefined)
    setAttempt(attempt + 1)
  }

  /** Repeats the requests that have failed. */
  function retry() {
    retryBanks()
    return dispatch(loadProperty())
  }

  return {
    known,
    property,
    error: property ? null : error,
    retry,
    banks,
    banksFailure,
    retryBanks,
  }
}

const selectHome =
  (urlName?: string): AppThunk =>
  (dispatch, getState) => {
    const isSelected = getState().buySellReducer.selectedAccommodation?.urlName === urlName
    if (urlName && !isSelected) dispatch(updateSelectedAccommodation({ urlName }))
  }

/** Loads the record of the home, unless it is already in the store. */
const loadProperty = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const property = getState().buySellReducer.accommodationData ?? (await dispatch(fetchAccommodationData()))
  if (!property) return
  const { genId, displayPrice: price } = property
  firebase.analytics().logEvent('screen_view', { name: 'accommodationDetailWithGenId', genId, price })
}
