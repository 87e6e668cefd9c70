import { kweApi } from '@/core/httpClient'
import { listIfAny, resultOf, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import { callFor, pathTo, unreadable } from '../requests'
import { getBookingDetail } from '../selectors'
import type { WorkOrder } from '../services/types'
import { withStatus, type Verdict } from '../verdict'

/** The repairs in the home of the open booking. */
export const requestMaintenanceRequest = (): AppThunk<Promise<Result<WorkOrder[]>>> => async (dispatch, getState) => {
  const path = pathTo('maintenanceRequest', getBookingDetail(getState())?.bookingGenId)
  const reply = await dispatch(callFor('user', path, (path, key) => kweApi.get<Verdict<WorkOrder[]>>(path, { key })))
  return listIfAny<WorkOrder>(withStatus(reply), ({ id }) => id !== undefined)
}

/** Ends a repair and gives it as it is then. When no answer comes, the list says whether it has ended. */
const end =
  (place: string, id: WorkOrder['id'], status: string): AppThunk<Promise<Result<WorkOrder>>> =>
  async dispatch => {
    const reply = await dispatch(
      callFor('user', pathTo(place, id), (path, key) => kweApi.post<Verdict<WorkOrder | undefined>>(path, { key })),
    )
    const result = resultOf(withStatus(reply))
    if (result.status === 'success') return result.data ? { ...result, data: result.data } : unreadable
    if (reply.data) return result
    const list = await dispatch(requestMaintenanceRequest())
    const present = list.status === 'success' ? list.data.find(order => order.id === id) : undefined
    return present?.wo_status === status ? { status: 'success', data: present } : result
  }

export const cancelMaintenanceRequest = (id: WorkOrder['id']) => end('maintenanceRequest/cancel', id, 'Cancelled')
export const completeMaintenanceRequest = (id: WorkOrder['id']) => end('maintenanceRequest/complete', id, 'Completed')
