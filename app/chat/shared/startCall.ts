import { NETWORK } from '@/core/constants'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'
import { voiceCalls, type Call } from '@/platform/voiceCalls'

import { openDialer } from '../calls/openDialer'
import { signInCallClient } from './callSignIn'
import { requestSendbirdLoginInfo, voiceCallLog } from './chatLoginActions'

let isDialling = false

/** Starts a call to an id in the voice-call service. If a call is running, its screen opens instead. */
export const startCall =
  (calleeId: string, onCallId?: (callId: string) => void): AppThunk<Promise<void>> =>
  async dispatch => {
    const [running] = voiceCalls.ongoing()
    if (running) return openDialer(running.callId)
    if (isDialling) return undefined
    isDialling = true
    const call = await dispatch(dial(calleeId)).catch(() => undefined)
    isDialling = false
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

/** Calls the staff member of a booking, and records that the call was about it. */
export const callStaff =
  (opsId: string, bookingGenId: string): AppThunk<Promise<void>> =>
  dispatch =>
    dispatch(startCall(opsId, callId => void dispatch(voiceCallLog({ callId, bookingGenId, opsId }))))
