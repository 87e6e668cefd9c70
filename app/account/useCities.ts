import { useEffect, useState } from 'react'

import { DEFAULT_COUNTRY } from '@/core/constants'
import { requestCities } from '@/core/state/actions'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

interface Place {
  id: string
  name: string
}

interface CityChoice {
  id: string
  text: string
}

/**
 * The cities to choose from in a country. The backend has them for Indonesia and where the user lives; for any other
 * country "Other" is the only one.
 */
export function useCities(country: Place, home: Place) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [loaded, setLoaded] = useState<{ countryId: string; cities: CityChoice[] }>()
  const countryId = country.id
  const isKnown = country.name === DEFAULT_COUNTRY.name || countryId === home.id

  useEffect(() => {
    if (!isKnown) return
    let isWanted = true
    void dispatch(requestCities({ countryId })).then(cities => isWanted && setLoaded({ countryId, cities }))
    return () => {
      isWanted = false
    }
  }, [countryId, isKnown, dispatch])

  if (!isKnown) return { cities: [{ id: '', text: t('common.Other') }], isLoading: false }
  const isLoading = loaded?.countryId !== countryId
  return { cities: isLoading ? [] : loaded.cities, isLoading }
}
