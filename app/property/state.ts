import { stamped, type Stamped } from '@/core/state/stamped'

import { homeLists, type HomeListErrors, type HomeListLoading } from './homeLists'
import type { PropertyData, RoomsPrice } from './pageRecords'
import type {
  BuildingSummary,
  CheckinRange,
  Coupon,
  DisplayPrices,
  GuestReview,
  PricedRoom,
  PromotedProperty,
  PropertyModification,
  Qna,
  ListedProperty,
  SelectedAccommodation,
  SelectedAddOn,
} from './types'

/** What was loaded or chosen for the selected property. */
interface PropertyPageState {
  accommodationData: PropertyData | null
  accommodationDataError: string | null
  isLoading: boolean
  allDisplayPrices: DisplayPrices

  accommodationRooms: RoomsPrice[]
  accommodationRoomsError: string | null
  isLoadingRooms: boolean
  /** The room to book, how it is paid (-1 while that is open), and what comes with it. */
  accommodationRoomDetail: PricedRoom | null
  selectedInstallmentTypeIndex: number
  selectedAddOns: SelectedAddOn[]

  accommodationReview: GuestReview[] | null
  isLoadingReview: boolean
  /** Days to check in on, each as the number YYYYMMDD. */
  accommodationRoomAvailability: number[] | null
  accommodationRoomAvailabilityError: string | null
  isLoadingAvailability: boolean
  publicCoupon: Coupon | null
  isPublicCouponUsed: boolean
  qnas: Qna[]
  isLoadingQnas: boolean
  checkinRange: CheckinRange | null
  isLoadingCheckinRange: boolean
  nearbyAccommodations: ListedProperty[]
  isLoadingNearbyAccommodation: boolean
  nearbyBuildings: BuildingSummary[]
  isLoadingNearbyBuildings: boolean
}

export interface AccommodationState extends PropertyPageState, HomeListLoading, HomeListErrors {
  selectedAccommodation: SelectedAccommodation | null
  propertyModification: PropertyModification[] | null
  isLoadingPropertyModification: boolean
  recentProps: Stamped<ListedProperty>
  recentPropsError: string | null
  isLoadingRecent: boolean
  promoAccommodations: PromotedProperty[]
  handpickedBuildings: BuildingSummary[]
}

export const nothingLoaded: PropertyPageState = {
  accommodationData: null,
  accommodationDataError: null,
  isLoading: false,
  allDisplayPrices: { displayPrice: 0, displayMonthlyPrice: 0, displayYearlyPrice: 0 },
  accommodationRooms: [],
  accommodationRoomsError: null,
  isLoadingRooms: false,
  accommodationRoomDetail: null,
  selectedInstallmentTypeIndex: -1,
  selectedAddOns: [],
  accommodationReview: null,
  isLoadingReview: false,
  accommodationRoomAvailability: null,
  accommodationRoomAvailabilityError: null,
  isLoadingAvailability: false,
  publicCoupon: null,
  isPublicCouponUsed: false,
  qnas: [],
  isLoadingQnas: false,
  checkinRange: null,
  isLoadingCheckinRange: false,
  nearbyAccommodations: [],
  isLoadingNearbyAccommodation: false,
  nearbyBuildings: [],
  isLoadingNearbyBuildings: false,
}

const lists = Object.values(homeLists)

export const initialState = (): AccommodationState => ({
  ...nothingLoaded,
  ...(Object.fromEntries(lists.map(({ loading }) => [loading, false])) as HomeListLoading),
  ...(Object.fromEntries(lists.map(({ error }) => [error, null])) as HomeListErrors),
  selectedAccommodation: null,
  propertyModification: null,
  isLoadingPropertyModification: false,
  recentProps: stamped([]),
  recentPropsError: null,
  isLoadingRecent: false,
  promoAccommodations: [],
  handpickedBuildings: [],
})
