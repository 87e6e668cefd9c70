import { getWishlistById } from '@/account/selectors'
import { PROPERTY_MANAGEMENT_TYPE } from '@/core/constants'
import { currentCurrency } from '@/core/state/currency'
import { createAppSelector } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { i18n } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { MINUTE } from '@/core/time/durations'
import { toHomeCard } from '@/homes/homeCard'

import { additionalInfosOf } from './equipment/additionalInfos'
import { facilitiesOf } from './equipment/facilities'
import { bedsIn, isHotel, profileOf, realtyInfoOf } from './record/profile'
import { toPropertyShare } from './record/shareLink'
import { reviewSummaryOf } from './reviews/reviews'
import { priceRoom, type InstallmentType } from './unitPrices/priceRoom'
import { detailOf, nightsOfOnePayment, plansOf } from './unitPrices/roomDetail'

export { getPageQuery } from './page/pageQuery'

const slice = (state: RootState) => state.accommodationReducer
const saved = (state: RootState) => state.persistedReducer
const search = (state: RootState) => state.searchReducer.search

/** The coupon for the selected home. If `isUsed` is set, the prices include it. */
export const getPublicCoupon = createAppSelector(
  [state => slice(state).publicCoupon, state => slice(state).isPublicCouponUsed],
  (coupon, isUsed) => coupon && { isUsed, ...coupon },
)

/** The rooms of the selected home, priced for the searched stay. */
export const getAccommodationRooms = createAppSelector(
  [
    state => slice(state).accommodationData,
    state => slice(state).accommodationRooms,
    search,
    getPublicCoupon,
    currentCurrency,
    i18n.currentLocale,
  ],
  (property, rooms, stay, coupon, selectedCurrency) =>
    property
      ? rooms.map(room =>
          priceRoom(room, {
            search: stay,
            isHotel: isHotel(property),
            isPartners: property.propertyManagementType === PROPERTY_MANAGEMENT_TYPE.RTR,
            coupon,
            currency: selectedCurrency,
          }),
        )
      : [],
)

const getProfile = createAppSelector(
  [
    state => slice(state).accommodationData,
    state => search(state).stayDurationType,
    currentCurrency,
    i18n.currentLocale,
  ],
  (property, stay, selectedCurrency) => property && profileOf(property, stay, selectedCurrency),
)

const getPropertyFacilities = createAppSelector(
  [state => slice(state).accommodationData, state => search(state).stayDurationType],
  (property, stay) => property && facilitiesOf(property, stay),
)

const getAdditionalInfos = createAppSelector(
  [state => slice(state).accommodationData, state => slice(state).accommodationRooms, search, i18n.currentLocale],
  (property, rooms, stay) => (property ? additionalInfosOf(property, rooms, stay) : []),
)

const getReview = createAppSelector(
  [state => slice(state).accommodationData, state => slice(state).accommodationReview, i18n.currentLocale],
  (property, reviews) => property && reviewSummaryOf(property, reviews),
)

/** Everything that the page of a home shows. `data` is null until the home has loaded. */
export const getAccommodationData = createAppSelector(
  [
    state => slice(state).accommodationData,
    getProfile,
    getPropertyFacilities,
    getAdditionalInfos,
    getReview,
    getAccommodationRooms,
    state => slice(state).qnas,
  ],
  (property, profile, facilities, additionalInfos, review, rooms, qnas) => {
    const { all = [], highlighted = [], allBuilding = [], highlightedBuilding = [] } = facilities ?? {}
    return {
      data: profile && {
        ...profile,
        allFacilities: all,
        hiddenFacilities: all.length - highlighted.length,
        hiddenBuildingFacilities: allBuilding.length - highlightedBuilding.length,
      },
      realtyAdditionalInfo: property && realtyInfoOf(property),
      additionalInfos,
      favoriteFacilities: highlighted,
      favoriteBuildingFacilities: highlightedBuilding,
      bedConfig: property ? bedsIn(property) : 0,
      rooms,
      review,
      qnas,
    }
  },
)

export type AccommodationPage = ReturnType<typeof getAccommodationData>

/**
 * The current time in Unix milliseconds, rounded down to the minute, so that prices are not recalculated at every call.
 */
const thisMinute = () => Math.floor(clock.now() / MINUTE) * MINUTE

/** The room to book, with its payment plan, add-ons and coupon. Null if no room is chosen. */
export const getAccommodationRoomDetail = createAppSelector(
  [
    state => slice(state).accommodationRoomDetail,
    state => slice(state).selectedInstallmentTypeIndex,
    state => slice(state).selectedAddOns,
    getPublicCoupon,
    search,
    currentCurrency,
    thisMinute,
  ],
  (room, planIndex, addOns, coupon, stay, selectedCurrency, now) =>
    room && detailOf({ room, planIndex, addOns, coupon, search: stay, currency: selectedCurrency, now }),
)

/**
 * Returns the payment plans of the chosen room for the searched stay. Homes of the type "RTR", which a partner manages,
 * have no payment plans.
 */
export function getPlans({ accommodationReducer, searchReducer }: RootState): InstallmentType[] {
  const { accommodationData: property, accommodationRoomDetail: room } = accommodationReducer
  return room && property?.propertyManagementType !== 'RTR' ? plansOf(room, searchReducer.search) : []
}

/** The number of nights that one payment covers. A coupon applies to these nights. */
export const nightsAfterInstallmentSelector = (state: RootState) =>
  nightsOfOnePayment(slice(state).accommodationRoomDetail, slice(state).selectedInstallmentTypeIndex, search(state))

/** Whether a yearly stay would end after the rental contract of the home. */
export function getIsPastContract({ accommodationReducer, searchReducer }: RootState): boolean {
  const { furnishedByRumora, formattedContractEndDate: end } = accommodationReducer.accommodationData ?? {}
  const { stayDurationType, checkOutDate } = searchReducer.search
  return Boolean(stayDurationType === 'yearly' && furnishedByRumora && end && String(end) < checkOutDate)
}

/** Homes near the selected one, with their prices for the searched type of stay. */
export const getNearbyAccommodations = createAppSelector(
  [
    state => slice(state).nearbyAccommodations,
    state => state.searchReducer.search.stayDurationType,
    currentCurrency,
    getWishlistById,
  ],
  (records, stay, selectedCurrency, wishlist) =>
    records.map(record => toHomeCard(record, stay, selectedCurrency, wishlist.includes(record._id))),
)

export const getNearbyBuildings = (state: RootState) => slice(state).nearbyBuildings
export const getCheckinRange = (state: RootState) => slice(state).checkinRange
export const getPropertyModification = (state: RootState) => slice(state).propertyModification

/** The days on which a stay can begin, as "YYYYMMDD". */
export const getAccommodationRoomAvailability = createAppSelector(
  [state => slice(state).accommodationRoomAvailability],
  days => days?.map(String) ?? null,
)

export const getHandpickedVideoVuzarozar = createAppSelector(
  // Depends on the language, because each video gets a text for sharing its home.
  [state => saved(state).handpickedVideoVuzarozar, i18n.currentLocale],
  videos => videos.map(video => ({ ...video, ...toPropertyShare(video.hotel) })),
)
