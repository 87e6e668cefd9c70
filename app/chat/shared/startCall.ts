import { NETWORK } from '@/core/constants'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'
import { voiceCalls, type Call } from '@/platform/voiceCalls'

import { openDialer } from '../calls/openDialer'
import { signInCallClient } from './callSignIn'
import { requestSendbirdLoginInfo, voiceCallLog } from './chatLoginActions'

let isStarting = false

/** Calls a user of the voice-call service. If a call is already running, its screen opens instead. */
export const startCall =
  (calleeId: string, onCallId?: (callId: string) => void): AppThunk<Promise<void>> =>
  async dispatch => {
    const [running] = voiceCalls.ongoing()
    if (running) return openDialer(running.callId)
    if (isStarting) return undefined
    isStarting = true
    const call = await dispatch(dial(calleeId)).catch(() => undefined)
    isStarting = false
    if (!call) return askUser({ title: i18n.t('call.failed') })
    onCallId?.(call.callId)
    return openDialer(call.callId)
  }

const dial =
  (calleeId: string): AppThunk<Promise<Call | undefined>> =>
  async (dispatch, getState) => {
    if (getState().appReducer.network === NETWORK.OFFLINE) return undefined
    const isSignedIn =
      (await dispatch(signInCallClient())) ||
      ((await dispatch(requestSendbirdLoginInfo())) !== null && (await dispatch(signInCallClient())))
    return isSignedIn ? voiceCalls.dial(calleeId) : undefined
  }

/** Calls the staff member in charge of a booking, and reports to the backend which booking the call was about. */
export const callStaff =
  (opsId: string, bookingGenId: string): AppThunk<Promise<void>> =>
  dispatch =>
    dispatch(startCall(opsId, callId => void dispatch(voiceCallLog({ callId, bookingGenId, opsId }))))
