import { getWishlistById } from '@/account/selectors'
import { i18n } from '@/core/texts/i18n'
import { formatPrice } from '@/core/money'
import { createAppSelector } from '@/core/state/redux'
import { getSelectedCurrency } from '@/core/state/selectors'
import type { RootState } from '@/core/state/store'
import { toHomeCard } from '@/search/shared/homeCard'

import { toPropertyShare } from './shareLink'

const slice = (state: RootState) => state.accommodationReducer
const saved = (state: RootState) => state.persistedReducer
const currency = (state: RootState) => getSelectedCurrency(state.appReducer)

/** The coupon that the prices count while it `isUsed`. */
export const getPublicCoupon = createAppSelector(
  [state => slice(state).publicCoupon, state => slice(state).isPublicCouponUsed],
  (coupon, isUsed) => coupon && { isUsed, ...coupon },
)

export const getPromoAccommodations = createAppSelector(
  [state => slice(state).promoAccommodations, currency, getWishlistById],
  (records, selectedCurrency, wishlist) =>
    records.map(record => ({
      ...toHomeCard(record, 'daily', selectedCurrency, wishlist.includes(record._id)),
      convertedDisplayPrice: formatPrice(record.displayPrice, selectedCurrency),
      convertedPrice: formatPrice(record.normalPrice, selectedCurrency),
      convertedMonthlyPrice: formatPrice(record.displayMonthlyPrice, selectedCurrency),
    })),
)

/** Homes around the one that is shown, with the price of the stay chosen last. */
export const getNearbyAccommodations = createAppSelector(
  [
    state => slice(state).nearbyAccommodations,
    state => state.searchReducer.search.stayDurationType,
    currency,
    getWishlistById,
  ],
  (records, stay, selectedCurrency, wishlist) =>
    records.map(record => toHomeCard(record, stay, selectedCurrency, wishlist.includes(record._id))),
)

/** The properties that the user has looked at, the last one first, with prices for the kind of stay that is listed. */
export const getRecentProperties = createAppSelector(
  [
    state => slice(state).recentProps,
    state => state.searchReducer.searchList.stayDurationType,
    currency,
    getWishlistById,
  ],
  ({ data, timestamp }, stay, selectedCurrency, wishlist) => ({
    data: data.map(record => toHomeCard(record, stay, selectedCurrency, wishlist.includes(record._id))),
    timestamp,
  }),
)

export const getNearbyBuildings = (state: RootState) => slice(state).nearbyBuildings
export const getCheckinRange = (state: RootState) => slice(state).checkinRange
export const getPropertyModification = (state: RootState) => slice(state).propertyModification

/** The days to check in on. */
export const getAccommodationRoomAvailability = createAppSelector(
  [state => slice(state).accommodationRoomAvailability],
  days => days?.map(String) ?? null,
)

export const getHandpickedAccommodations = (state: RootState) => saved(state).handpickedAccommodations
export const getHandpickedHouseAccommodations = (state: RootState) => saved(state).handpickedHouseAccommodations
export const getHandpickedBuySellAccommodations = (state: RootState) => saved(state).handpickedBuySellAccommodations
export const getHandpickedPriceSlashedAccommodations = (state: RootState) =>
  saved(state).handpickedPriceSlashedAccommodations
export const getHandpickedRumoraPremiumAccommodations = (state: RootState) =>
  saved(state).handpickedRumoraPremiumAccommodations
export const getHandpickedStaycationDealsAccommodations = (state: RootState) =>
  saved(state).handpickedStaycationDealsAccommodations
export const getHandpickedWeeklyDealsAccommodations = (state: RootState) =>
  saved(state).handpickedWeeklyDealsAccommodations
export const getHandpickedWeeklyDealsEndDate = (state: RootState) => saved(state).handpickedWeeklyDealsEndDate
export const getBudgetListCities = (state: RootState) => saved(state).budgetListCities
export const getHandpickedDidIvaz = (state: RootState) => saved(state).handpickedDidIvaz
export const getPopularBuildings = (state: RootState) => saved(state).popularBuildings
export const getHandpickedRecommendedUnits = (state: RootState) => saved(state).handpickedRecommendedUnits
export const getHandpickedBuildings = (state: RootState) => slice(state).handpickedBuildings

export const getHandpickedVideoVuzarozar = createAppSelector(
  // The text to share changes with the language.
  [state => saved(state).handpickedVideoVuzarozar, i18n.currentLocale],
  videos => videos.map(video => ({ ...video, ...toPropertyShare(video.hotel) })),
)
