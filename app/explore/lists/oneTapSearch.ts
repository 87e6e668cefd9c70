import { getWishlistById } from '@/account/selectors'
import { NavigationService } from '@/core/navigation'
import { currentCurrency } from '@/core/state/currency'
import type { AppThunk } from '@/core/state/redux'
import { daysBetween, type Day } from '@/core/time/day'
import { priceText, toHomeCard } from '@/homes/homeCard'
import type { PropertyRecord } from '@/homes/types'
import { applyFilter, cancelFetchAccommodationList, doUpdateSearchList, resetFilter } from '@/search/actions'
import { homeUrl } from '@/search/shared/homeUrl'
import { openProperty } from '@/search/shared/openProperty'
import { openResults } from '@/search/shared/openResults'
import { datesFrom, toPossibleDates } from '@/search/shared/possibleDates'
import type { AppliedFilter, SearchLocation, SearchParams } from '@/search/types'

import { anyHome } from '../search/homeDraft'

type ShortStay = Pick<SearchParams, 'checkInDate' | 'checkOutDate' | 'stayDurationType'>

/** Returns a stay of one night or month from `firstDay`, or from the first possible check-in if that day has passed. */
export const shortStayFrom = (firstDay: Day, stayDurationType: 'daily' | 'monthly'): ShortStay => ({
  stayDurationType,
  ...toPossibleDates(datesFrom(firstDay, stayDurationType)),
})

/** Returns the URL of a home's page for a stay. */
export const shortStayUrl = (home: PropertyRecord, stay: ShortStay) =>
  homeUrl(home, { ...stay, nights: daysBetween(stay.checkInDate, stay.checkOutDate), numberOfGuests: 1 })

/** Returns a stay of one night or month from the searched check-in. */
export const searchedShortStay =
  (stayDurationType: 'daily' | 'monthly'): AppThunk<ShortStay> =>
  (_, getState) =>
    shortStayFrom(getState().searchReducer.searchList.checkInDate, stayDurationType)

type Narrowing = Partial<Pick<SearchParams, 'selectedPropertyTypes'> & Pick<AppliedFilter, 'selectedPrice'>>

/** Searches a destination for a stay of one month, and opens the results. */
export const searchByOneTap =
  (location: SearchLocation, { selectedPropertyTypes = [], selectedPrice }: Narrowing = {}): AppThunk =>
  dispatch => {
    if (!NavigationService.canRun('navigate')) return
    const stay = dispatch(searchedShortStay('monthly'))
    dispatch(cancelFetchAccommodationList())
    dispatch(resetFilter())
    dispatch(doUpdateSearchList({ ...anyHome, ...stay, selectedPropertyTypes, location }))
    if (selectedPrice) dispatch(applyFilter({ selectedPrice }))
    dispatch(openResults())
  }

interface ShownPrices {
  show3Prices?: boolean
  /** The reduced price in rupiah, if the card shows one. */
  reduced?: number
}

/** Opens the page of a home for the given stay, or for the stay that was chosen last if none is given. */
export const openHome =
  (home: PropertyRecord, stay?: ShortStay, { reduced, ...prices }: ShownPrices = {}): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    const isWishlist = getWishlistById(state).includes(home._id)
    const { search } = state.searchReducer
    const { stayDurationType } = stay ?? search
    const currency = currentCurrency(state)
    const card = toHomeCard(home, stayDurationType, currency, isWishlist)
    const price = reduced ? { ...card.price, convertedFinalPrice: priceText(reduced, currency) } : card.price
    dispatch(openProperty({ ...card, price }, stay ? { ...anyHome, location: null, ...stay } : search, prices))
  }
