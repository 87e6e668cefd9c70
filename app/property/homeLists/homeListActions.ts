import { ask, askForBody } from '@/core/http/ask'
import { isNamed, pickUsable, readList, withData, type Envelope, type Result } from '@/core/http/result'
import type { Load } from '@/core/state/load'
import type { AppThunk } from '@/core/state/redux'
import { isHome } from '@/homes/homeCard'
import type { PropertyRecord } from '@/homes/types'

import type { BudgetCity, DealMap, HomeCityGroup, PopularBuildingGroup, VuzarozarVideo } from '../types'
import { homeLists } from './homeLists'
import { hasBuildings, hasHome, isForSale } from './usableEntries'

interface ListQuery {
  type?: string
  page?: number
  backend?: 'second'
}

/** Loads a list of the home tab. If loading fails, the previous entries stay. */
const fetchList =
  <Data extends object, Answer, List>(
    load: Pick<Load<Data, string, string>, 'run'>,
    path: string,
    read: (result: Result<Answer>) => Result<List>,
    toData: (list: List) => Partial<Data>,
    { backend, ...query }: ListQuery = {},
  ): AppThunk<Promise<void>> =>
  async dispatch => {
    const request = (signal: AbortSignal) => dispatch(ask<Answer>('app', path, query, { signal, backend }))
    await dispatch(load.run('all', async signal => withData(read(await request(signal)), toData)))
  }

const readHomes = (result: Result<PropertyRecord[]>) => readList(result, isHome)

const groupReader =
  <Home extends object>(isUsable: (home: Partial<Home>) => boolean) =>
  (result: Result<HomeCityGroup<Home>[]>) =>
    withData(
      readList(result, ({ name, hotels }) => Boolean(name) && Array.isArray(hotels)),
      groups => groups.map(group => ({ ...group, hotels: pickUsable(group.hotels, isUsable) })),
    )

const readGroups = groupReader<PropertyRecord>(isHome)

/** Reads the deals of each city. If there are no deals, the backend sends no data. */
const readDeals = (result: Result<DealMap | undefined>): Result<DealMap> =>
  withData(result, (deals = {}) =>
    Object.fromEntries(
      Object.entries(deals).map(([name, { _id, properties }]) => [
        name,
        { _id, properties: pickUsable(properties, isHome) },
      ]),
    ),
  )

export const fetchHandpickedAccommodations = () =>
  fetchList(homeLists.handpickedAccommodations, 'handpickedAccommodations', readGroups, handpickedAccommodations => ({
    handpickedAccommodations,
  }))

export const fetchHandpickedHouseAccommodations = () =>
  fetchList(
    homeLists.handpickedHouseAccommodations,
    'handpickedAccommodationsHouse',
    readGroups,
    handpickedHouseAccommodations => ({ handpickedHouseAccommodations }),
  )

export const fetchHandpickedBuySellAccommodations = () =>
  fetchList(
    homeLists.handpickedBuySellAccommodations,
    'recommended',
    groupReader(isForSale),
    handpickedBuySellAccommodations => ({ handpickedBuySellAccommodations }),
    { backend: 'second' },
  )

/** Loads homes with a reduced price for a month. */
export const fetchHandpickedPriceSlashedAccommodations = () =>
  fetchList(
    homeLists.handpickedPriceSlashedAccommodations,
    'hotels/homepageDeals',
    readDeals,
    handpickedPriceSlashedAccommodations => ({ handpickedPriceSlashedAccommodations }),
    { type: 'monthly' },
  )

/** Loads homes with a reduced price for a night. */
export const fetchHandpickedStaycationDealsAccommodations = () =>
  fetchList(
    homeLists.handpickedStaycationDealsAccommodations,
    'hotels/homepageDeals',
    readDeals,
    handpickedStaycationDealsAccommodations => ({ handpickedStaycationDealsAccommodations }),
    { type: 'daily' },
  )

interface WeeklyDealsReply extends Envelope<DealMap | undefined> {
  endDate?: number
}

/** Loads homes with weekly deals, and the time when these deals end. */
export const fetchHandpickedWeeklyDeals = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(
    homeLists.handpickedWeeklyDealsAccommodations.run('all', async signal => {
      const asked = askForBody<WeeklyDealsReply>('app', 'hotels/homepageDeals', { type: 'weekly' }, { signal })
      const reply = await dispatch(asked)
      if (reply.status === 'failed') return reply
      const { data, endDate = 0 } = reply.data
      return withData(readDeals({ ...reply, data }), handpickedWeeklyDealsAccommodations => ({
        handpickedWeeklyDealsAccommodations,
        handpickedWeeklyDealsEndDate: endDate,
      }))
    }),
  )
}

export const fetchHandpickedRumoraPremiumAccommodations = () =>
  fetchList(
    homeLists.handpickedRumoraPremiumAccommodations,
    'hotels/homepageRumoraPremium',
    readHomes,
    handpickedRumoraPremiumAccommodations => ({ handpickedRumoraPremiumAccommodations }),
    { type: 'monthly' },
  )

export const fetchPopularBuildings = () =>
  fetchList(
    homeLists.popularBuildings,
    'hotels/getPopularBuildingsGroupByCity',
    (result: Result<PopularBuildingGroup[]>) => readList(result, hasBuildings),
    popularBuildings => ({ popularBuildings }),
  )

export const fetchHandpickedVideoVuzarozar = () =>
  fetchList(
    homeLists.handpickedVideoVuzarozar,
    'livingLikeVuzarozar/listForFront',
    (result: Result<VuzarozarVideo[]>) => readList(result, hasHome),
    handpickedVideoVuzarozar => ({ handpickedVideoVuzarozar }),
    { page: 1 },
  )

/** Loads homes that have a theme. */
export const fetchHandpickedDidIvaz = () =>
  fetchList(homeLists.handpickedDidIvaz, 'propertyThemes/didIvaz', readHomes, handpickedDidIvaz => ({
    handpickedDidIvaz,
  }))

/** Loads the cities of the budget search, in the order that the backend sends. */
export const fetchBudgetListCities = () =>
  fetchList(
    homeLists.budgetListCities,
    'hotels/getBudgetList',
    (result: Result<Record<string, BudgetCity> | undefined>) =>
      withData(result, (cities = {}) => pickUsable<BudgetCity>(Object.values(cities), isNamed)),
    budgetListCities => ({ budgetListCities }),
  )
