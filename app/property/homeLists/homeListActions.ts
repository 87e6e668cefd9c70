import { envConfig } from '@/core/environment'
import { golangApi, kweApi, type Reply } from '@/core/httpClient'
import { listOf, pickUsable, resultOf, withData, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'
import { isHome } from '@/homes/homeCard'
import type { PropertyRecord } from '@/homes/types'

import type { BudgetCity, DealMap, HomeCityGroup, PopularBuildingGroup, VuzarozarVideo } from '../types'
import { homeLists } from './homeLists'
import { isBudgetCity, isForSale } from './savedHomes'

interface ListLoad<Data> {
  run: (
    subject: string,
    work: (signal: AbortSignal) => Promise<Result<Partial<Data>>>,
  ) => AppThunk<Promise<Result<Partial<Data>> | undefined>>
}

/** Loads one list of the home tab. After a failure the old entries stay. */
const fetchList =
  <Data>(
    load: ListLoad<Data>,
    path: string,
    read: (reply: Reply<unknown>) => Result<Partial<Data>>,
    query: Record<string, string | number> = {},
  ): AppThunk<Promise<void>> =>
  async dispatch => {
    // Homes for sale come from the second backend.
    const [api, key] = path === 'recommended' ? [golangApi, envConfig.GOLANG_API_KEY] : [kweApi, envConfig.API_KEY]
    const subject = Object.values(query).join()
    await dispatch(load.run(subject, async signal => read(await api.get(path, { key, ...query }, { signal }))))
  }

const homesIn = (reply: Reply<unknown>) => listOf(reply, isHome)

const groupsIn = <Home extends object>(reply: Reply<unknown>, isUsable: (home: Partial<Home>) => boolean) =>
  withData(
    listOf<HomeCityGroup<Home>>(reply, ({ name, hotels }) => Boolean(name) && Array.isArray(hotels)),
    groups => groups.map(group => ({ ...group, hotels: pickUsable<Home>(group.hotels, isUsable) })),
  )

/** Deals come by the name of their group. When there are none any more, the backend may leave them out. */
const dealsIn = (reply: Reply<unknown>) =>
  withData(resultOf(reply as Reply<Envelope<DealMap | undefined>>), (deals = {}) =>
    Object.fromEntries(
      Object.entries(deals).map(([name, { _id, properties }]) => [
        name,
        { _id, properties: pickUsable(properties, isHome) },
      ]),
    ),
  )

export const fetchHandpickedAccommodations = () =>
  fetchList(homeLists.handpickedAccommodations, 'handpickedAccommodations', reply =>
    withData(groupsIn<PropertyRecord>(reply, isHome), handpickedAccommodations => ({ handpickedAccommodations })),
  )

export const fetchHandpickedHouseAccommodations = () =>
  fetchList(homeLists.handpickedHouseAccommodations, 'handpickedAccommodationsHouse', reply =>
    withData(groupsIn<PropertyRecord>(reply, isHome), handpickedHouseAccommodations => ({
      handpickedHouseAccommodations,
    })),
  )

export const fetchHandpickedBuySellAccommodations = () =>
  fetchList(homeLists.handpickedBuySellAccommodations, 'recommended', reply =>
    withData(groupsIn(reply, isForSale), handpickedBuySellAccommodations => ({ handpickedBuySellAccommodations })),
  )

/** Homes with cheaper months. */
export const fetchHandpickedPriceSlashedAccommodations = () =>
  fetchList(
    homeLists.handpickedPriceSlashedAccommodations,
    'hotels/homepageDeals',
    reply =>
      withData(dealsIn(reply), handpickedPriceSlashedAccommodations => ({ handpickedPriceSlashedAccommodations })),
    { type: 'monthly' },
  )

/** Homes with cheaper nights. */
export const fetchHandpickedStaycationDealsAccommodations = () =>
  fetchList(
    homeLists.handpickedStaycationDealsAccommodations,
    'hotels/homepageDeals',
    reply =>
      withData(dealsIn(reply), handpickedStaycationDealsAccommodations => ({
        handpickedStaycationDealsAccommodations,
      })),
    { type: 'daily' },
  )

/** Homes with weekly deals, which all end at the time in the reply. */
export const fetchHandpickedWeeklyDeals = () =>
  fetchList(
    homeLists.handpickedWeeklyDealsAccommodations,
    'hotels/homepageDeals',
    reply =>
      withData(dealsIn(reply), handpickedWeeklyDealsAccommodations => ({
        handpickedWeeklyDealsAccommodations,
        handpickedWeeklyDealsEndDate: (reply.data as { endDate?: number }).endDate ?? 0,
      })),
    { type: 'weekly' },
  )

export const fetchHandpickedRumoraPremiumAccommodations = () =>
  fetchList(
    homeLists.handpickedRumoraPremiumAccommodations,
    'hotels/homepageRumoraPremium',
    reply =>
      withData(homesIn(reply), handpickedRumoraPremiumAccommodations => ({ handpickedRumoraPremiumAccommodations })),
    { type: 'monthly' },
  )

export const fetchPopularBuildings = () =>
  fetchList(homeLists.popularBuildings, 'hotels/getPopularBuildingsGroupByCity', reply =>
    withData(
      listOf<PopularBuildingGroup>(reply, ({ name, buildings }) => Boolean(name) && buildings instanceof Object),
      popularBuildings => ({ popularBuildings }),
    ),
  )

export const fetchHandpickedVideoVuzarozar = () =>
  fetchList(
    homeLists.handpickedVideoVuzarozar,
    'livingLikeVuzarozar/listForFront',
    reply =>
      withData(
        listOf<VuzarozarVideo>(reply, ({ videoUrl, hotel }) => Boolean(videoUrl && hotel && isHome(hotel))),
        handpickedVideoVuzarozar => ({ handpickedVideoVuzarozar }),
      ),
    { page: 1 },
  )

/** Homes with a theme. */
export const fetchHandpickedDidIvaz = () =>
  fetchList(homeLists.handpickedDidIvaz, 'propertyThemes/didIvaz', reply =>
    withData(homesIn(reply), handpickedDidIvaz => ({ handpickedDidIvaz })),
  )

/** The cities of the budget search, in the order of the backend. */
export const fetchBudgetListCities = () =>
  fetchList(homeLists.budgetListCities, 'hotels/getBudgetList', reply =>
    withData(resultOf(reply as Reply<Envelope<Record<string, BudgetCity> | undefined>>), (cities = {}) => ({
      budgetListCities: pickUsable(Object.values(cities), isBudgetCity),
    })),
  )
