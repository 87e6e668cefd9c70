import { useEffect, useState } from 'react'

import { DEFAULT_COUNTRY } from '@/core/constants'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import type { ChosenPlace } from '../types'
import { requestCities } from './requestCities'

/**
 * Loads the cities of a country. Only Indonesia and the user's `home` country have a list. For all others, the only
 * choice is "Other".
 */
export function useCities(country: ChosenPlace, home: ChosenPlace) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const countryId = country.id
  const [attempt, setAttempt] = useState(0)
  const load = `${countryId} ${attempt}`
  const [loaded, setLoaded] = useState<{
    load: string
    result: Awaited<ReturnType<ReturnType<typeof requestCities>>>
  }>()
  const isKnown = country.name === DEFAULT_COUNTRY.name || countryId === home.id

  useEffect(() => {
    if (!isKnown) return
    let isWanted = true
    void dispatch(requestCities(countryId)).then(result => isWanted && setLoaded({ load, result }))
    return () => {
      isWanted = false
    }
  }, [countryId, load, isKnown, dispatch])

  const result = loaded?.load === load ? loaded.result : undefined
  const cities = result?.status === 'success' ? result.data : []
  return {
    cities: isKnown ? cities : [{ id: '', text: t('common.Other') }],
    isLoading: isKnown && !result,
    error: isKnown && result?.status === 'failed' ? result.reason : undefined,
    retry: () => setAttempt(attempt + 1),
  }
}
