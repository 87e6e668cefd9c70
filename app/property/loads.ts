import { createLoad } from '@/core/state/load'
import type { PropertyRecord, BuildingSummary } from '@/homes/types'

import type { PropertyData, ReviewRecord, RoomsPrice } from './record/records'
import type { CheckinRange, Qna } from './types'

const slice = 'accommodationReducer'

export const propertyLoad = createLoad({
  slice,
  names: ['LOADING_ACCOMMODATION', 'UPDATE_ACCOMMODATION_DATA', 'ACCOMMODATION_DATA_ERROR'],
  data: { accommodationData: null as PropertyData | null },
  loading: 'isLoading',
  error: 'accommodationDataError',
  carriesKey: true,
})

export const roomsLoad = createLoad({
  slice,
  names: ['LOADING_ACCOMMODATION_ROOMS', 'SET_ACCOMMODATION_ROOMS', 'SET_ACCOMMODATION_ROOMS_ERROR'],
  data: { accommodationRooms: [] as RoomsPrice[] },
  loading: 'isLoadingRooms',
  error: 'accommodationRoomsError',
  carriesKey: true,
})

export const reviewLoad = createLoad({
  slice,
  names: ['LOADING_ACCOMMODATION_REVIEW', 'SET_ACCOMMODATION_REVIEW'],
  data: { accommodationReview: null as ReviewRecord[] | null },
  loading: 'isLoadingReview',
  error: 'accommodationReviewError',
})

/** The days on which a stay can begin, each as the number YYYYMMDD. */
export const availabilityLoad = createLoad({
  slice,
  names: ['LOADING_AVAILABILITY', 'SET_ACCOMMODATION_ROOM_AVAILABILITY', 'SET_ACCOMMODATION_ROOM_AVAILABILITY_ERROR'],
  data: { accommodationRoomAvailability: null as number[] | null },
  loading: 'isLoadingAvailability',
  error: 'accommodationRoomAvailabilityError',
  carriesKey: true,
})

export const qnasLoad = createLoad({
  slice,
  names: ['FETCH_QNAS_START', 'FETCH_QNAS_SUCCESS', 'FETCH_QNAS_FAILURE'],
  data: { qnas: [] as Qna[] },
  loading: 'isLoadingQnas',
  error: 'qnasError',
})

export const checkinRangeLoad = createLoad({
  slice,
  names: ['FETCH_CHECK_IN_RANGE_START', 'FETCH_CHECK_IN_RANGE_SUCCESS', 'FETCH_CHECK_IN_RANGE_FAILURE'],
  data: { checkinRange: null as CheckinRange | null },
  loading: 'isLoadingCheckinRange',
})

export const nearbyAccommodationsLoad = createLoad({
  slice,
  names: ['LOADING_NEARBY_ACCOMMODATION', 'SET_NEARBY_ACCOMMODATION'],
  data: { nearbyAccommodations: [] as PropertyRecord[] },
  loading: 'isLoadingNearbyAccommodation',
})

export const nearbyBuildingsLoad = createLoad({
  slice,
  names: ['LOADING_NEARBY_BUILDINGS', 'SET_NEARBY_BUILDINGS'],
  data: { nearbyBuildings: [] as BuildingSummary[] },
  loading: 'isLoadingNearbyBuildings',
})
