import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

type SearchRoute = 'accommodationList' | 'buySellAccommodationList' | 'buySellAccommodationDetail'
type Query = Partial<Record<string, string>>

/**
 * The URL parameters of screens that were reloaded. They are kept, because the home tab is mounted again after the
 * screen has closed.
 */
const lastQueries: Partial<Record<SearchRoute, Query>> = {}

/** After a browser reload of a screen that a search has opened, returns the query of its URL. */
export function useReloadedQuery(name: SearchRoute): Query | undefined {
  const navigation = useNavigation()
  const [query] = useState(() => {
    const opened = navigation.getParent()?.getState().routes ?? []
    const route = opened.find(other => other.name === name)
    if (route) lastQueries[name] = { ...route.params }
    return lastQueries[name]
  })
  return query
}
