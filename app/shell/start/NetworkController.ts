import { useEffect } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NETWORK } from '@/core/constants'
import { setNetwork, setRequestError } from '@/core/state/actions'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { onReachability } from '@/platform/network'

import { initialLoad } from './initialLoad'

const FORGET_ERROR_AFTER = 5000

let isBegun = false

/** Runs the first load while the first screen is still being drawn. */
export const beginFirstLoad = (): AppThunk => dispatch => {
  isBegun = true
  void dispatch(initialLoad())
}

/**
 * Loads the initial data at the start and when the app is online again. Shows a notice when the backend does not
 * answer.
 */
export function NetworkController() {
  const dispatch = useAppDispatch()
  const network = useAppSelector(state => state.appReducer.network)
  const requestError = useAppSelector(state => state.appReducer.requestError)

  useEffect(
    () => onReachability(isReachable => dispatch(setNetwork(isReachable ? NETWORK.ONLINE : NETWORK.OFFLINE))),
    [dispatch],
  )

  useEffect(() => {
    if (network === NETWORK.ONLINE && !isBegun) void dispatch(initialLoad())
    isBegun = false
  }, [network, dispatch])

  useEffect(() => {
    if (!requestError) return
    DropdownHolder.alert('warn', '', i18n.t('alert.networkErr'))
    setTimeout(() => dispatch(setRequestError(null)), FORGET_ERROR_AFTER)
  }, [requestError, dispatch])

  return null
}
