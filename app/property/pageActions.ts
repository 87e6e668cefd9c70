import { getCallerKey } from '@/account/selectors'
import { segmentOf } from '@/core/address'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { kweApi } from '@/core/httpClient'
import type { AppThunk } from '@/core/state/redux'
import { resultOf, withData, type Envelope, type Result } from '@/core/result'

import { propertyLoad } from './loads'
import type { PropertyData } from './pageRecords'
import { updateAllDisplayPrices } from './updates'

/** Loads the record of the selected property; nothing when there is none to show. */
export const fetchAccommodationData = (): AppThunk<Promise<PropertyData | undefined>> => async (dispatch, getState) => {
  const { city, urlName } = getState().accommodationReducer.selectedAccommodation ?? {}
  const query = { key: getCallerKey(getState()), cityName: city?.urlName, hotelName: urlName, type: 'hotel' }
  const result = await dispatch(
    propertyLoad.run(`${city?.urlName}/${urlName}`, async signal => {
      const reply = await kweApi.get<Envelope<{ hotels?: PropertyData[] }>>('hotels/searchPage', query, { signal })
      const found = withData(resultOf(reply), data => data?.hotels?.[0])
      if (found.status === 'failed') return found
      return found.data
        ? { status: 'success', data: { accommodationData: found.data } }
        : { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }
    }),
  )
  const property = result?.status === 'success' ? result.data.accommodationData : undefined
  if (property) dispatch(updateAllDisplayPrices({ allDisplayPrices: offeredPrices(property) }))
  return property ?? undefined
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
