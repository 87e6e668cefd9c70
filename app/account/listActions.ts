import { segmentOf } from '@/core/address'
import { kweApi } from '@/core/httpClient'
import { listIfAny, listOf, withData, type Envelope } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import { agentPartnerCommissionsLoad, commissionsLoad, pointHistoryLoad } from './loads'
import type { Commission, PointHistory } from './types'

/** Loads how the user came to their points. */
export const requestRumoraPointHistory = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userData } = getState().userReducer
  if (!userData) return
  const { key, _id: userId } = userData
  await dispatch(
    pointHistoryLoad.run(key, async signal => {
      const reply = await kweApi.get<Envelope<PointHistory[]>>('users/rewardPoints', { key, userId }, { signal })
      return withData(
        listIfAny<PointHistory>(reply, () => true),
        rumoraPointHistory => ({ rumoraPointHistory }),
      )
    }),
  )
}

type CommissionReply = Envelope<{ commissions?: Commission[] }>

async function getCommissionList(path: string, key: string, signal: AbortSignal) {
  const { data, ...reply } = await kweApi.get<CommissionReply>(path, { key }, { signal })
  // Who has earned nothing yet may have no list.
  return listOf<Commission>({ ...reply, data: data && { ...data, data: data.data?.commissions ?? [] } }, () => true)
}

/** Loads what ambassadors have earned. */
export const requestCommissions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userData } = getState().userReducer
  const id = segmentOf(userData?._id)
  if (!userData || !id) return
  await dispatch(
    commissionsLoad.run(userData.key, async signal =>
      withData(await getCommissionList(`ambassadors/commissions/${id}`, userData.key, signal), commissions => ({
        commissions,
      })),
    ),
  )
}

export const requestAgentPartnerCommissions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userData } = getState().userReducer
  const id = segmentOf(userData?._id)
  if (!userData || !id) return
  await dispatch(
    agentPartnerCommissionsLoad.run(userData.key, async signal =>
      withData(
        await getCommissionList(`agentPartner/commissions/${id}`, userData.key, signal),
        agentPartnerCommissions => ({ agentPartnerCommissions }),
      ),
    ),
  )
}
