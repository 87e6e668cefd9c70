import { useEffect, useState } from 'react'

import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'

import { fetchAccommodationData, fetchKPRData } from './actions'
import { getAccommodationData } from './selectors'
import type { KPRBank } from './types'

/** The home that was chosen, with the banks that lend money for it. */
export function useSaleProperty() {
  const dispatch = useAppDispatch()
  const known = useAppSelector(state => state.buySellReducer.selectedAccommodation)
  const error = useAppSelector(state => state.buySellReducer.accommodationDataError)
  const property = useAppSelector(getAccommodationData)
  const [banks, setBanks] = useState<KPRBank[]>([])

  useEffect(() => void dispatch(loadProperty()), [dispatch, known])

  const [attempt, setAttempt] = useState(0)
  const hasBanks = banks.length > 0
  useEffect(() => {
    if (!hasBanks) void dispatch(fetchKPRData()).then(found => found && setBanks(found))
  }, [dispatch, hasBanks, attempt])

  /** Loads whatever is missing. */
  function retry() {
    setAttempt(attempt + 1)
    return dispatch(loadProperty())
  }

  return { known, property, error: property ? null : error, retry, banks }
}

/** Whoever comes by a link brings the record along. */
const loadProperty = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const property = getState().buySellReducer.accommodationData ?? (await dispatch(fetchAccommodationData()))
  if (!property) return
  const { genId, displayPrice: price } = property
  firebase.analytics().logEvent('screen_view', { name: 'accommodationDetailWithGenId', genId, price })
}
