import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { useAppDispatch, type AppThunk } from '@/core/state/redux'

interface ListActions<Params> {
  /**
   * Loads the first page. If the browser has opened the list by its URL, restores the search from it. Returns a function
   * to call when the list closes.
   */
  open: (params: Params) => AppThunk<() => void>
  /** Reloads the list if the search has changed or loading was cancelled. */
  refresh: () => AppThunk
}

/** Loads a list of results, reloads it when its search changes, and keeps the search in the URL. */
export function useResultList<Params>(list: ListActions<Params>, params: Params, search: object, query: object) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const [opened] = useState(params)

  useEffect(() => dispatch(list.open(opened)), [dispatch, list, opened])

  useEffect(() => {
    if (isFocused) dispatch(list.refresh())
  }, [dispatch, isFocused, list, search])

  useEffect(() => {
    if (isFocused) navigation.dispatch(CommonActions.replaceParams(query))
  }, [navigation, isFocused, query])
}
