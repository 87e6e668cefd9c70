import { DEFAULT_SELECTED_DURATION, DEFAULT_SELECTED_GUEST, STAY_DURATION_TYPE } from '@/core/constants'
import { clock } from '@/core/time/clock'
import { addDays } from '@/core/time/day'

import type { SearchParams } from '../types'

export function initialSearch(): SearchParams {
  const checkInDate = clock.firstCheckIn()
  return {
    location: null,
    checkInDate,
    checkOutDate: addDays(checkInDate, 1),
    nights: 1,
    duration: DEFAULT_SELECTED_DURATION,
    stayDurationType: STAY_DURATION_TYPE.MONTHLY,
    selectedSellTypes: [],
    selectedUnitTypes: [],
    selectedPropertyTypes: [],
    parentBookingId: null,
    numberOfGuests: DEFAULT_SELECTED_GUEST,
    childAges: [],
  }
}
