import { ask } from '@/core/http/ask'
import { isNamed, readList, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import type { Named } from '@/core/types'

interface CityChoice {
  id: string
  text: string
}

/** Returns the cities of a country, or only "Other" if the backend knows none. */
export const requestCities =
  (countryId: string): AppThunk<Promise<Result<CityChoice[]>>> =>
  async dispatch => {
    const result = await dispatch(ask<Named[] | undefined>('app', 'cities/getCitiesByCountry', { countryId }))
    return withData(readList(result, isNamed), cities =>
      cities.length > 0
        ? cities.map(({ _id, name }) => ({ id: _id, text: name }))
        : [{ id: '', text: i18n.t('common.Other') }],
    )
  }
