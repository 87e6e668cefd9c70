import { getCallerKey, getWishlistById } from '@/account/selectors'
import { DEFAULT_ERROR_MESSAGE, type StayDurationType } from '@/core/constants'
import { ask } from '@/core/http/ask'
import { readList, withData } from '@/core/http/result'
import { currentCurrency } from '@/core/state/currency'
import { createLoad } from '@/core/state/load'
import { createAppSelector, type AppThunk } from '@/core/state/redux'
import { isHome, toHomeCard } from '@/homes/homeCard'
import type { PropertyRecord } from '@/homes/types'

/** The recently viewed homes. */
export const recentLoad = createLoad({
  slice: 'accommodationReducer',
  names: ['FETCH_RECENT_PROPS_START', 'FETCH_RECENT_PROPS_DONE', 'FETCH_RECENT_PROPS_ERROR'],
  data: { recentProps: [] as PropertyRecord[] },
  loading: 'isLoadingRecent',
  error: 'recentPropsError',
  isPersonal: true,
  // The reducer stores the homes, together with the time at which they were loaded.
  isKeptElsewhere: true,
})

/** Loads the recently viewed homes. With a `period`, only those that are offered for this type of stay. */
export const fetchRecentProps =
  (period: StayDurationType | '' = '', limit = 10): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const key = getCallerKey(getState())
    await dispatch(
      recentLoad.run(key, async signal => {
        const asked = ask<PropertyRecord[] | undefined>(
          'anybody',
          'hotels/userRecentProperties',
          { period, limit },
          { signal },
        )
        const result = readList(await dispatch(asked), isHome)
        // Ignores the response if another user has signed in meanwhile.
        if (key !== getCallerKey(getState())) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }
        return withData(result, recentProps => ({ recentProps }))
      }),
    )
  }

/** The recently viewed homes, with prices for the searched type of stay. */
export const getRecentProperties = createAppSelector(
  [
    state => state.accommodationReducer.recentProps,
    state => state.searchReducer.searchList.stayDurationType,
    currentCurrency,
    getWishlistById,
  ],
  ({ data, timestamp }, stay, selectedCurrency, wishlist) => ({
    data: data.map(record => toHomeCard(record, stay, selectedCurrency, wishlist.includes(record._id))),
    timestamp,
  }),
)
