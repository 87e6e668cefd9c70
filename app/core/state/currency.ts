import { useAppSelector } from './redux'
import type { RootState } from './rootState'
import { getSelectedCurrency } from './selectors'

/** The currency in which prices are shown. */
export const currentCurrency = (state: RootState) => getSelectedCurrency(state.appReducer)

export const useCurrency = () => useAppSelector(currentCurrency)
