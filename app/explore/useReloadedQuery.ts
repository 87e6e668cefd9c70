import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

type Results = 'accommodationList' | 'buySellAccommodationList'

/**
 * What the address says of results that were there before the home tab. Only a reload in the browser opens them in this
 * order.
 */
export function useReloadedQuery(results: Results): Partial<Record<string, string>> | undefined {
  const navigation = useNavigation()
  const [query] = useState(() => {
    const opened = navigation.getParent()?.getState().routes ?? []
    const route = opened.find(({ name }) => name === results)
    return route && { ...route.params }
  })
  return query
}
