import { ask, pathTo, writeThenLook } from '@/core/http/ask'
import { readList, requireData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import type { WorkOrder } from './types'

/** Loads the repairs in the home of a stay. */
export const requestMaintenanceRequest =
  (bookingGenId: string): AppThunk<Promise<Result<WorkOrder[]>>> =>
  async dispatch => {
    const list = await dispatch(ask<WorkOrder[] | undefined>('user', pathTo('maintenanceRequest', bookingGenId)))
    return readList(list, ({ id }) => id !== undefined)
  }

/** Creates an action that ends a repair and returns the repair with its new status. */
const endWith = (place: string, status: string) => (bookingGenId: string, id: WorkOrder['id']) =>
  writeThenLook<WorkOrder>(
    async dispatch =>
      requireData(await dispatch(ask<WorkOrder | undefined>('user', pathTo(place, id), {}, { method: 'post' }))),
    async dispatch => {
      const list = await dispatch(requestMaintenanceRequest(bookingGenId))
      if (list.status === 'failed') return undefined
      return list.data.find(order => order.id === id && order.wo_status === status)
    },
  )

export const cancelMaintenanceRequest = endWith('maintenanceRequest/cancel', 'Cancelled')
export const completeMaintenanceRequest = endWith('maintenanceRequest/complete', 'Completed')
