import { useEffect } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NETWORK } from '@/core/constants'
import { setNetwork, setRequestError } from '@/core/state/actions'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { onReachability } from '@/platform/network'

import { initialLoad } from './initialLoad'

const FORGET_ERROR_AFTER = 5000

/** Stores whether the device is online, and repeats the initial load when it is online again. */
const followNetwork =
  (isReachable: boolean): AppThunk =>
  (dispatch, getState) => {
    const wasOffline = getState().appReducer.network === NETWORK.OFFLINE
    dispatch(setNetwork(isReachable ? NETWORK.ONLINE : NETWORK.OFFLINE))
    if (isReachable && wasOffline) void dispatch(initialLoad())
  }

/** Keeps track of whether the device is online, and shows a notice when the backend does not respond. */
export function NetworkController() {
  const dispatch = useAppDispatch()
  const requestError = useAppSelector(state => state.appReducer.requestError)

  useEffect(() => onReachability(isReachable => dispatch(followNetwork(isReachable))), [dispatch])

  useEffect(() => {
    if (!requestError) return
    DropdownHolder.alert('warn', '', i18n.t('alert.networkErr'))
    setTimeout(() => dispatch(setRequestError(null)), FORGET_ERROR_AFTER)
  }, [requestError, dispatch])

  return null
}
