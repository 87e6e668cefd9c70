import { createSelector, weakMapMemoize } from '@reduxjs/toolkit'

import { RUPIAH, SOUTHEAST_ASIA } from '../reference'
import type { Country, CountryRecord, Currency, CurrencyRecord, DeviceInfo } from '../types'
import type { AppState } from './appReducer'

/** Whether stored reference data, such as the list of countries, has to be loaded again. */
export const getIsDataExpired = ({ firebaseLastUpdated, lastUpdated }: AppState) =>
  lastUpdated === null || (firebaseLastUpdated ?? 0) > lastUpdated

/** The app slice or the persisted slice. Both have countries. */
type WithCountries = Pick<AppState, 'countries'>
type WithCurrencies = Pick<AppState, 'currencies'>

const viewCountries = weakMapMemoize((countries: CountryRecord[]): Country[] =>
  countries.flatMap(({ _id: id, code, name, urlName, dialCode }) =>
    dialCode?.trim() ? [{ id, code, name, urlName, dialCode }] : [],
  ),
)
const viewNeighbours = weakMapMemoize((countries: Country[]) =>
  countries.filter(({ id }) => SOUTHEAST_ASIA.includes(id)),
)

export const getCountries = ({ countries }: WithCountries) => viewCountries(countries)
export const getSoutheastAsiaCountries = (slice: WithCountries) => viewNeighbours(getCountries(slice))

const viewCurrency = ({ _id: id, name, symbol, exchangeRate: rate }: CurrencyRecord): Currency => ({
  id,
  name,
  symbol,
  rate,
})

export const getCurrencies = createSelector([({ currencies }: WithCurrencies) => currencies], currencies =>
  currencies.map(viewCurrency),
)

/** The currency of all prices: always rupiah, even if the user has selected another currency. */
export const getSelectedCurrency = createSelector(
  [getCurrencies],
  currencies => currencies.find(({ id }) => id === RUPIAH._id) ?? viewCurrency(RUPIAH),
)

/** Device data that is sent with requests. Right after the start of the app, only `codePushVersion` is known. */
export const getAppInfo = createSelector(
  [({ deviceInfo }: AppState) => deviceInfo, ({ codePushLabelVersion }: AppState) => codePushLabelVersion],
  (deviceInfo, codePushVersion): Partial<DeviceInfo> & { codePushVersion: string } => ({
    ...deviceInfo,
    codePushVersion,
  }),
)
