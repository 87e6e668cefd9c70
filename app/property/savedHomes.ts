import { pickUsable } from '@/core/result'
import type { SavedReaders } from '@/core/state/persistor'
import { isHome } from '@/search/shared/homeCard'

import type { HomeCityGroup, PopularBuildingGroup, VuzarozarVideo } from './types'

const readHomes = (homes: unknown) => pickUsable(homes, isHome)

const readGroups = (groups: unknown) =>
  pickUsable<HomeCityGroup>(groups, ({ name }) => Boolean(name))
    .map(group => ({ ...group, hotels: readHomes(group.hotels) }))
    .filter(({ hotels }) => hotels.length > 0)

/**
 * The lists of homes that the last run has kept, read as carefully as a reply: another version may have kept them, and
 * a home without what its card needs would break the home tab at every start.
 */
export const savedHomes: SavedReaders = {
  handpickedAccommodations: readGroups,
  handpickedHouseAccommodations: readGroups,
  handpickedPriceSlashedAccommodations: readGroups,
  handpickedStaycationDealsAccommodations: readGroups,
  handpickedWeeklyDealsAccommodations: ({ data, timestamp }) => ({ data: readGroups(data), timestamp }),
  handpickedRumoraPremiumAccommodations: readHomes,
  handpickedDidIvaz: readHomes,
  handpickedRecommendedUnits: readHomes,
  recentProps: ({ data, timestamp }) => ({ data: readHomes(data), timestamp }),
  handpickedVideoVuzarozar: videos =>
    pickUsable<VuzarozarVideo>(videos, ({ videoUrl, hotel }) => Boolean(videoUrl && hotel && isHome(hotel))),
  popularBuildings: groups =>
    pickUsable<PopularBuildingGroup>(groups, ({ name, buildings }) => Boolean(name && buildings instanceof Object)),
}
