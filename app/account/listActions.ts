import { ask, pathTo } from '@/core/http/ask'
import { readList, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import { agentPartnerCommissionsLoad, pointHistoryLoad } from './loads'
import type { Commission, PointHistory } from './types'

export const requestRumoraPointHistory = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userData } = getState().userReducer
  if (!userData) return
  await dispatch(
    pointHistoryLoad.run(userData.key, async signal => {
      const path = 'users/rewardPoints'
      const result = await dispatch(ask<PointHistory[]>('user', path, { userId: userData._id }, { signal }))
      return withData(
        readList(result, () => true),
        rumoraPointHistory => ({ rumoraPointHistory }),
      )
    }),
  )
}

export const requestAgentPartnerCommissions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userData } = getState().userReducer
  if (!userData) return
  await dispatch(
    agentPartnerCommissionsLoad.run(userData.key, async signal =>
      withData(await dispatch(getCommissions(userData._id, signal)), agentPartnerCommissions => ({
        agentPartnerCommissions,
      })),
    ),
  )
}

const getCommissions =
  (userId: string, signal: AbortSignal): AppThunk<Promise<Result<Commission[]>>> =>
  async dispatch => {
    type Earned = { commissions?: Commission[] } | undefined
    const result = await dispatch(ask<Earned>('user', pathTo('agentPartner/commissions', userId), {}, { signal }))
    // The response has no list if there are no commissions.
    return readList(
      withData(result, earned => earned?.commissions),
      () => true,
    )
  }
