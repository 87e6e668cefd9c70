import { isNamed, pickUsable } from '@/core/http/result'
import type { SavedReaders } from '@/core/state/savedReaders'
import { isHome } from '@/homes/homeCard'
import type { PropertyRecord } from '@/homes/types'

import type { BudgetCity, HomeCityGroup } from '../types'
import { hasBuildings, hasHome, isForSale } from './usableEntries'

const savedHomesIn = (homes: unknown) => pickUsable(homes, isHome)

const savedGroupsOf =
  <Home extends object>(isUsable: (home: Partial<Home>) => boolean) =>
  (groups: unknown) =>
    pickUsable<HomeCityGroup<Home>>(groups, ({ name }) => Boolean(name))
      .map(group => ({ ...group, hotels: pickUsable(group.hotels, isUsable) }))
      .filter(({ hotels }) => hotels.length > 0)

const savedGroupsIn = savedGroupsOf<PropertyRecord>(isHome)

/**
 * Reads the lists that an earlier run of the app has saved. Unusable entries are removed, because a single one would
 * break the home tab at every start.
 */
export const savedHomes: SavedReaders = {
  handpickedAccommodations: savedGroupsIn,
  handpickedHouseAccommodations: savedGroupsIn,
  handpickedBuySellAccommodations: savedGroupsOf(isForSale),
  handpickedPriceSlashedAccommodations: savedGroupsIn,
  handpickedStaycationDealsAccommodations: savedGroupsIn,
  handpickedWeeklyDealsAccommodations: ({ data, timestamp }) => ({ data: savedGroupsIn(data), timestamp }),
  handpickedRumoraPremiumAccommodations: savedHomesIn,
  handpickedDidIvaz: savedHomesIn,
  recentProps: ({ data, timestamp }) => ({ data: savedHomesIn(data), timestamp }),
  handpickedVideoVuzarozar: videos => pickUsable(videos, hasHome),
  budgetListCities: cities => pickUsable<BudgetCity>(cities, isNamed),
  popularBuildings: groups => pickUsable(groups, hasBuildings),
}
