import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { useAppDispatch, type AppThunk } from '@/core/state/redux'

interface ListActions<Params> {
  /** Loads the first page. After a browser reload, it restores the search from the URL. */
  open: (params: Params) => AppThunk
  /** Reloads the list if the search has changed or loading was cancelled. */
  refresh: () => AppThunk
  leave: (params: Params) => AppThunk
}

/** Loads a list of results, reloads it when its search changes, and keeps the search in the URL. */
export function useResultList<Params>(list: ListActions<Params>, params: Params, search: object, query: object) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const [opened] = useState(params)

  useEffect(() => {
    dispatch(list.open(opened))
    return () => dispatch(list.leave(opened))
  }, [dispatch, list, opened])

  useEffect(() => {
    if (isFocused) dispatch(list.refresh())
  }, [dispatch, isFocused, list, search])

  useEffect(() => {
    if (isFocused) navigation.dispatch(CommonActions.replaceParams(query))
  }, [navigation, isFocused, query])
}
