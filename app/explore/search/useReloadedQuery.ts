import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

type ResultsRoute = 'accommodationList' | 'buySellAccommodationList'
type Query = Partial<Record<string, string>>

/** The search of each results page, kept because the tabs are drawn again after the results have closed. */
const lastQueries: Partial<Record<ResultsRoute, Query>> = {}

/** The search in the address of results that were reopened by a browser reload. */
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
