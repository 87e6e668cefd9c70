import type { AppThunk } from '@/core/state/redux'
import type { RootState } from '@/core/state/store'
import { firebase } from '@/platform/firebase'

import { getAccommodationData } from './selectors'

type Attributes = Parameters<ReturnType<typeof firebase.analytics>['logEvent']>[1]

/** Which property an event is about; without a room it counts as rented out. */
const attributesOf = (state: RootState) => {
  const { data, rooms } = getAccommodationData(state)
  return {
    screen_name: 'property_details',
    gen_id: data?.genId,
    price: rooms[0]?.convertedDirectBookPrice || 'rented_out',
    property_name: data?.name,
  }
}

/** An event on the page of the shown property. */
export const logOnPage =
  (name: string, more: Attributes = {}): AppThunk =>
  (_, getState) =>
    firebase.analytics().logEvent(name, { ...attributesOf(getState()), ...more })
