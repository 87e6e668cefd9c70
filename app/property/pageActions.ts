import { getCallerKey } from '@/account/selectors'
import { segmentOf } from '@/core/address'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { kweApi } from '@/core/httpClient'
import type { AppThunk } from '@/core/state/redux'
import { resultOf, type Envelope, type Result } from '@/core/result'

import type { PropertyData } from './pageRecords'
import {
  accommodationDataError,
  loadingAccommodation,
  updateAccommodationData,
  updateAllDisplayPrices,
} from './updates'

/** Loads the record of the selected property; nothing when there is none to show. */
export const fetchAccommodationData = (): AppThunk<Promise<PropertyData | undefined>> => async (dispatch, getState) => {
  const { selectedAccommodation } = getState().accommodationReducer
  dispatch(loadingAccommodation())
  const query = {
    key: getCallerKey(getState()),
    cityName: selectedAccommodation?.city?.urlName,
    hotelName: selectedAccommodation?.urlName,
    type: 'hotel',
  }
  const result = resultOf(await kweApi.get<Envelope<{ hotels?: PropertyData[] } | null>>('hotels/searchPage', query))
  if (getState().accommodationReducer.selectedAccommodation !== selectedAccommodation) return undefined

  const property = result.status === 'success' ? result.data?.hotels?.[0] : undefined
  if (!property) {
    dispatch(accommodationDataError({ accommodationDataError: DEFAULT_ERROR_MESSAGE }))
    return undefined
  }
  dispatch(updateAllDisplayPrices({ allDisplayPrices: offeredPrices(property) }))
  dispatch(updateAccommodationData({ accommodationData: property }))
  return property
}

const offeredPrices = (property: PropertyData) => ({
  displayPrice: (property.displayPriceActive && property.displayPrice) || 0,
  displayMonthlyPrice: (property.displayMonthlyPriceActive && property.displayMonthlyPrice) || 0,
  displayYearlyPrice: (property.displayYearlyPriceActive && property.displayYearlyPrice) || 0,
})

interface UnitAddress {
  urlName: string
  city: { urlName: string }
}

/** The property that a sign at its door names. */
export const requestRealtyUnitByQR =
  (qrCode?: string): AppThunk<Promise<Result<UnitAddress>>> =>
  async () => {
    const code = segmentOf(qrCode)
    if (!code) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }
    const path = `hotels/getRealtyUnitByQR/${code}`
    return resultOf(await kweApi.get<Envelope<UnitAddress>>(path, { key: envConfig.API_KEY }))
  }
