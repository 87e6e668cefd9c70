import { RUMORA_USER_AGENT } from '@/core/constants'
import { askForBody } from '@/core/http/ask'
import { readList, withData, type Envelope } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { getAppInfo } from '@/core/state/selectors'
import { isHome } from '@/homes/homeCard'
import { toSortQuery } from '@/search/shared/linkValues'

import { findPromotion } from '../findPromotion'
import { firstFilter } from '../homes/filter'
import { readFilter } from '../homes/filterQuery'
import { selectedPromotionLoad, specialAccommodationsLoad } from '../loads'
import type { FilterQuery } from '../routes'
import type { PromotedProperty, PromotionRecord, SpecialAccommodationsFilter } from '../types'
import * as updates from '../updates'

/** Loads a promotion by its name, and then its homes that match the filter in the URL. */
export const fetchSpecialPromotion =
  (urlName: string, query: FilterQuery = {}, isPremium = false): AppThunk<Promise<void>> =>
  async dispatch => {
    const result = await dispatch(
      selectedPromotionLoad.run(urlName, async signal =>
        withData(await dispatch(findPromotion('landingPages/getByUrlName', urlName, signal)), promotion => ({
          selectedPromotion: promotion?._id ? promotion : null,
        })),
      ),
    )
    const promotion = result?.status === 'success' && result.data.selectedPromotion
    if (promotion) dispatch(listHomes(promotion, readFilter(query, promotion, isPremium)))
  }

/** Puts an already loaded promotion back into the store, and loads its homes for the given filter. */
export const updateSelectedPromotion =
  (urlName: string, selectedPromotion: PromotionRecord, filter: SpecialAccommodationsFilter | null): AppThunk =>
  dispatch => {
    dispatch(selectedPromotionLoad.start(urlName))
    dispatch(selectedPromotionLoad.success({ selectedPromotion }, urlName))
    dispatch(listHomes(selectedPromotion, filter))
  }

const listHomes =
  ({ promotedProperties = [] }: PromotionRecord, filter?: SpecialAccommodationsFilter | null): AppThunk =>
  dispatch => {
    const [first] = promotedProperties
    if (!first) return
    const cities = promotedProperties.map(({ city }, value) => ({ _id: city._id, text: city.name, value }))
    dispatch(updates.doUpdateSpecialAccommodationsCities(cities))
    dispatch(updates.doUpdateSpecialAccommodationsFilter(filter ?? firstFilter(first.period)))
    void dispatch(fetchSpecialAccommodations())
  }

/** Changes the filter, and loads the homes that match it. */
export const changeFilter =
  (changes: Partial<SpecialAccommodationsFilter>): AppThunk =>
  (dispatch, getState) => {
    const { specialAccommodationsFilter: filter } = getState().promotionReducer
    if (!filter) return
    dispatch(updates.doUpdateSpecialAccommodationsFilter({ ...filter, ...changes }))
    void dispatch(fetchSpecialAccommodations())
  }

/** Loads the next page of the list of homes. */
export const fetchSpecialAccommodations = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { promotionReducer, appReducer } = getState()
  const { selectedPromotion, specialAccommodationsFilter: filter } = promotionReducer
  const city = filter && promotionReducer.citiesSpecialAccommodations[filter.currentCityIndex]
  if (!selectedPromotion || !city) return

  const { ipAddress, userAgent } = getAppInfo(appReducer)
  const page = promotionReducer.specialAccommodationsPage + 1
  const [bottomPrice, upperPrice] = filter.selectedPrice
  const query = {
    platform: RUMORA_USER_AGENT,
    customerIpAddress: ipAddress,
    customerUserAgent: userAgent,
    page,
    cityId: city._id,
    formattedCheckinDate: filter.checkIn,
    formattedCheckoutDate: filter.checkOut,
    promoId: selectedPromotion._id,
    ...toSortQuery(filter.sortType),
    provider: filter.selectedProvider,
    sellType: filter.selectedSellType === 'all' ? '' : filter.selectedSellType,
    bottomPrice,
    upperPrice,
  }
  await dispatch(
    specialAccommodationsLoad.run(
      selectedPromotion._id,
      async signal => {
        type Page = Envelope<PromotedProperty[] | undefined> & { next?: boolean }
        const reply = await dispatch(askForBody<Page>('app', 'hotels/ruvizezPromo', query, { signal }))
        const homes = readList(
          withData(reply, ({ data }) => data),
          isHome,
        )
        return withData(homes, specialAccommodations => ({
          specialAccommodations,
          specialAccommodationsPage: page,
          hasMoreSpecialAccommodations: reply.status === 'success' && reply.data.next === true,
        }))
      },
      page,
    ),
  )
}
