import { segmentOf } from '@/core/address'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { kweApi } from '@/core/httpClient'
import { resultOf, withData, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import { agentPartnerCommissionsLoad, commissionsLoad, pointHistoryLoad } from './loads'
import type { Commission, PointHistory } from './types'

/** The backend may leave out the list of who has nothing yet. Anything else that is no list is a failure. */
function entriesOf<Entry>(result: Result<Entry[] | undefined>): Result<Entry[]> {
  if (result.status === 'failed') return result
  const { data = [] } = result
  if (!Array.isArray(data)) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }
  return { ...result, data: data.filter(entry => entry instanceof Object) }
}

/** Loads how the user came to their points. */
export const requestRumoraPointHistory = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userData } = getState().userReducer
  if (!userData) return
  const { key, _id: userId } = userData
  await dispatch(
    pointHistoryLoad.run(key, async signal => {
      const reply = await kweApi.get<Envelope<PointHistory[]>>('users/rewardPoints', { key, userId }, { signal })
      return withData(entriesOf(resultOf(reply)), rumoraPointHistory => ({ rumoraPointHistory }))
    }),
  )
}

type CommissionReply = Envelope<{ commissions?: Commission[] }>

async function getCommissionList(path: string, key: string, signal: AbortSignal) {
  const reply = await kweApi.get<CommissionReply>(path, { key }, { signal })
  return entriesOf(withData(resultOf(reply), data => data?.commissions))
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
