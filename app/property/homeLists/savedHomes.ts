import { pickUsable } from '@/core/result'
import type { SavedReaders } from '@/core/state/savedReaders'
import { canMake, isHome, readGallery } from '@/homes/homeCard'
import type { SaleRecord, PropertyRecord } from '@/homes/types'

import type { BudgetCity, HomeCityGroup, PopularBuildingGroup, VuzarozarVideo } from '../types'

/** Whether a stored record is a home for sale. Unlike a home for rent, it needs no city. */
export const isForSale = ({ _id, name, urlName, ...home }: Partial<SaleRecord>) =>
  Boolean(_id && name && urlName) && canMake(() => readGallery(home))

export const isBudgetCity = ({ _id, name }: Partial<BudgetCity>) => Boolean(_id && name)

const readHomes = (homes: unknown) => pickUsable(homes, isHome)

const readGroupsOf =
  <Home extends object>(isUsable: (home: Partial<Home>) => boolean) =>
  (groups: unknown) =>
    pickUsable<HomeCityGroup<Home>>(groups, ({ name }) => Boolean(name))
      .map(group => ({ ...group, hotels: pickUsable(group.hotels, isUsable) }))
      .filter(({ hotels }) => hotels.length > 0)

const readGroups = readGroupsOf<PropertyRecord>(isHome)

/**
 * The lists of homes that the last run has kept, read as carefully as a reply: another version may have kept them, and
 * a home without what its card needs would break the home tab at every start.
 */
export const savedHomes: SavedReaders = {
  handpickedAccommodations: readGroups,
  handpickedHouseAccommodations: readGroups,
  handpickedBuySellAccommodations: readGroupsOf(isForSale),
  handpickedPriceSlashedAccommodations: readGroups,
  handpickedStaycationDealsAccommodations: readGroups,
  handpickedWeeklyDealsAccommodations: ({ data, timestamp }) => ({ data: readGroups(data), timestamp }),
  handpickedRumoraPremiumAccommodations: readHomes,
  handpickedDidIvaz: readHomes,
  recentProps: ({ data, timestamp }) => ({ data: readHomes(data), timestamp }),
  handpickedVideoVuzarozar: videos =>
    pickUsable<VuzarozarVideo>(videos, ({ videoUrl, hotel }) => Boolean(videoUrl && hotel && isHome(hotel))),
  budgetListCities: cities => pickUsable<BudgetCity>(cities, isBudgetCity),
  popularBuildings: groups =>
    pickUsable<PopularBuildingGroup>(groups, ({ name, buildings }) => Boolean(name && buildings instanceof Object)),
}
