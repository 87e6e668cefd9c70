import { PROPERTY_MANAGEMENT_TYPE } from '@/core/constants'
import type { RootState } from '@/core/state/rootState'
import { addMonths } from '@/core/time/day'
import type { SearchParams } from '@/search/types'

import { roomsLoad } from '../loads'
import { getAccommodationRooms } from '../selectors'

const { type: ROOMS_LOADED } = roomsLoad.success({})

/** Whether rooms for the stay have been requested. */
export const getAreRoomsAsked = ({ accommodationReducer }: RootState) =>
  accommodationReducer.subjects?.[ROOMS_LOADED] !== undefined

/** Whether the search for rooms has ended, with a result or a failure. */
export function getAreRoomsKnown(state: RootState): boolean {
  const { isLoadingRooms, accommodationRoomsError: error } = state.accommodationReducer
  return !isLoadingRooms && (getAreRoomsAsked(state) || error !== null)
}

/** Whether the user can request a viewing, which is only possible for long stays. */
export function getCanRequestViewing(state: RootState): boolean {
  const { minMonthReqShowing: months = 0 } = getAccommodationRooms(state)[0] ?? {}
  const { stayDurationType: stay, duration } = state.searchReducer.search
  const { propertyManagementType } = state.accommodationReducer.accommodationData ?? {}
  if (months === 0) return false
  return (
    stay === 'yearly' ||
    propertyManagementType === PROPERTY_MANAGEMENT_TYPE.REALTY ||
    (stay === 'monthly' && duration >= months)
  )
}

/** Guests who stay for at least a month can contact the host, unless a partner manages the home. */
export const canContactHost = (managementType: string | undefined, { checkInDate, checkOutDate }: SearchParams) =>
  managementType !== PROPERTY_MANAGEMENT_TYPE.RTR && addMonths(checkInDate, 1) <= checkOutDate
