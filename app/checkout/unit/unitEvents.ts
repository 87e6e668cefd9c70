import type { AppThunk } from '@/core/state/redux'
import { formatDayDashed } from '@/core/time/day'
import { firebase } from '@/platform/firebase'
import { getAccommodationData } from '@/property/selectors'
import type { SearchParams } from '@/search/types'

type EventParameters = Parameters<ReturnType<typeof firebase.analytics>['logEvent']>[1]

/** Logs an analytics event of the screen on which a unit is booked. */
export const logUnitEvent =
  (name: string, parameters: EventParameters = {}): AppThunk =>
  (_, getState) => {
    const { data } = getAccommodationData(getState())
    firebase.analytics().logEvent(name, {
      screen_name: 'room_selection',
      genid: data?.genId,
      property_name: data?.name,
      building: data?.building?.name,
      ...parameters,
    })
  }

/** The dates of a stay as event parameters. */
export const datesOf = ({ checkInDate, checkOutDate }: Pick<SearchParams, 'checkInDate' | 'checkOutDate'>) => ({
  check_in: formatDayDashed(checkInDate),
  check_out: formatDayDashed(checkOutDate),
})
