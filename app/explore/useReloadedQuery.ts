import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

type Results = 'accommodationList' | 'buySellAccommodationList'
type Query = Partial<Record<string, string>>

/** The browser's way back to before the reload draws the tabs anew, when the results have gone already. */
const lastQueries: Partial<Record<Results, Query>> = {}

/**
 * What the address says of results that were there before the home tab. Only a reload in the browser opens them in this
 * order.
 */
export function useReloadedQuery(results: Results): Query | undefined {
  const navigation = useNavigation()
  const [query] = useState(() => {
    const opened = navigation.getParent()?.getState().routes ?? []
    const route = opened.find(({ name }) => name === results)
    if (route) lastQueries[results] = { ...route.params }
    return lastQueries[results]
  })
  return query
}
