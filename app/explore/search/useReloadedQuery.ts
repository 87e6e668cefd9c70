import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

type ResultsRoute = 'accommodationList' | 'buySellAccommodationList'
type Query = Partial<Record<string, string>>

/**
 * The URL parameters of results screens that were reloaded. They are kept, because the home tab is mounted again after
 * the results have closed.
 */
const lastQueries: Partial<Record<ResultsRoute, Query>> = {}

/** After a browser reload of a results screen, returns the query of its URL. */
export function useReloadedQuery(results: ResultsRoute): Query | undefined {
  const navigation = useNavigation()
  const [query] = useState(() => {
    const opened = navigation.getParent()?.getState().routes ?? []
    const route = opened.find(({ name }) => name === results)
    if (route) lastQueries[results] = { ...route.params }
    return lastQueries[results]
  })
  return query
}
