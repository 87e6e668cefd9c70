import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

type ResultsRoute = 'accommodationList' | 'buySellAccommodationList'
type Query = Partial<Record<string, string>>

/** After a reload, the browser's back button draws the tabs anew, and by then the results are closed. */
const lastQueries: Partial<Record<ResultsRoute, Query>> = {}

/** The search of results that a reload in the browser has opened again, as their address says it. */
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
