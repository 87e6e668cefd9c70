import type { AppThunk } from '@/core/state/redux'
import { formatDayDashed } from '@/core/time/day'
import { firebase } from '@/platform/firebase'
import { getAccommodationData } from '@/property/selectors'
import type { SearchParams } from '@/search/types'

type Attributes = Parameters<ReturnType<typeof firebase.analytics>['logEvent']>[1]

/** Logs an event of the room's page. */
export const logInRoom =
  (name: string, more: Attributes = {}): AppThunk =>
  (_, getState) => {
    const { data } = getAccommodationData(getState())
    firebase.analytics().logEvent(name, {
      screen_name: 'room_selection',
      genid: data?.genId,
      property_name: data?.name,
      building: data?.building?.name,
      ...more,
    })
  }

/** The dates as these events name them. */
export const datesOf = ({ checkInDate, checkOutDate }: Pick<SearchParams, 'checkInDate' | 'checkOutDate'>) => ({
  check_in: formatDayDashed(checkInDate),
  check_out: formatDayDashed(checkOutDate),
})
