import { ask, pathTo, writeThenLook } from '@/core/http/ask'
import { readList, requireData, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import type { Day } from '@/core/time/day'

import { requestCleaningData, requestServiceACData, requestTungauAddOnData } from './serviceActions'
import type { Visit } from './types'

interface Slot {
  /** "HH:mm" */
  cleaning_time: string
}

/** Creates an action that loads the free times of a day. */
const slotsFrom =
  (path: string) =>
  (scheduleDate: Day, hotelGenId: string): AppThunk<Promise<Result<string[]>>> =>
  async dispatch => {
    const slots = await dispatch(ask<Slot[] | undefined>('app', path, { scheduleDate, hotelGenId }))
    return withData(
      readList(slots, ({ cleaning_time }) => Boolean(cleaning_time)),
      list => list.map(({ cleaning_time }) => cleaning_time),
    )
  }

export const requestCleaningTime = slotsFrom('rpm/getAvailableTimeByDate')
export const requestTungauTime = slotsFrom('rpm/getAvailableTungauTimeByDate')
export const requestServiceACTime = slotsFrom('rpm/getAvailableServiceACTimeByDate')

interface RequestedVisit {
  rpmReservationId: string
  day: Day
  /** One of the day's free times. */
  time: string
}

/** Formats a day as "2027-03-03". */
const dashed = (day: Day) => day.replace(/(....)(..)/, '$1-$2-')

/** Requests a visit, which costs points. */
const requestVisit = (
  place: string,
  { rpmReservationId, day, time }: RequestedVisit,
  more: object,
  findVisits: AppThunk<Promise<Visit[] | undefined>>,
) =>
  writeThenLook<unknown>(
    async dispatch => {
      const body = { scheduleTime: `${dashed(day)} ${time}`, ...more }
      return requireData(await dispatch(ask('app', pathTo(place, rpmReservationId), body, { method: 'post' })))
    },
    async dispatch =>
      (await dispatch(findVisits))?.find(visit => visit.scheduleDate === day && visit.scheduleTime === time),
  )

export const requestCleaning = (visit: RequestedVisit) =>
  requestVisit('rpm/handleSetCleaningSchedule', visit, {}, async (dispatch, getState) => {
    await dispatch(requestCleaningData(visit.rpmReservationId))
    return getState().bookingReducer.cleaningAddOnData?.cleaningSchedule
  })

interface RequestedTreatment extends RequestedVisit {
  roomType: string
  hotelId: string
}

export const requestMiteTreatment = ({ roomType, hotelId, ...visit }: RequestedTreatment) =>
  requestVisit('rpm/setTungauSchedule', visit, { roomType }, async (dispatch, getState) => {
    await dispatch(requestTungauAddOnData({ rpmReservationId: visit.rpmReservationId, hotelId }))
    return getState().bookingReducer.sedotTungauData?.schedule
  })

interface RequestedACCleaning extends RequestedVisit {
  hotelGenId: string
  /**
   * The ids of the chosen air conditioners, in the order in which they were chosen. Empty if the backend has no list of
   * them.
   */
  foRoomsACId: (string | number)[]
  totalACRequested: number
}

export const requestServiceAC = ({ foRoomsACId, totalACRequested, hotelGenId, ...visit }: RequestedACCleaning) => {
  const visitDay = dashed(visit.day)
  const units = { startValidDate: visitDay, endValidDate: visitDay, foRoomsACId, totalACRequested }
  return requestVisit('rpm/handleSetCleaningACSchedule', visit, units, async (dispatch, getState) => {
    await dispatch(requestServiceACData(visit.rpmReservationId, hotelGenId))
    return getState().bookingReducer.serviceACData?.serviceACSchedule
  })
}
