import type { Day } from '@/core/day'
import { kweApi } from '@/core/httpClient'
import { listIfAny, resultOf, withData, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import { cleaningTimes, cleaningVisit } from '../loads'
import { callFor, followed, pathTo, unreadable } from '../requests'
import { getBookingDetail } from '../selectors'
import { readVisits, requestCleaningData, requestServiceACData, requestTungauAddOnData } from './serviceActions'
import type { Visit } from './types'

/** The times of a day at which somebody can come to a home, as the backend writes them. */
const slotsFrom =
  (path: string) =>
  (scheduleDate: Day, hotelGenId?: string): AppThunk<Promise<Result<string[]>>> =>
  async dispatch => {
    const reply = await dispatch(
      callFor('app', path, (path, key) => kweApi.get<object>(path, { key, scheduleDate, hotelGenId })),
    )
    const slots = listIfAny<{ cleaning_time: string }>(reply, ({ cleaning_time }) => Boolean(cleaning_time))
    return withData(slots, list => list.map(({ cleaning_time }) => cleaning_time))
  }

const cleaningSlots = slotsFrom('rpm/getAvailableTimeByDate')
export const requestCleaningTime = (...day: Parameters<typeof cleaningSlots>) =>
  followed(cleaningTimes, cleaningSlots(...day))
export const requestTungauTime = slotsFrom('rpm/getAvailableTungauTimeByDate')
export const requestServiceACTime = slotsFrom('rpm/getAvailableServiceACTimeByDate')

interface VisitWish {
  rpmReservationId: string
  day: Day
  /** One of the day's free times. */
  time: string
}

/** "2027-03-03" */
const dashed = (day: Day) => day.replace(/(....)(..)/, '$1-$2-')

/** What is left of the points after a visit was booked, and all visits, as far as the answer says so. */
interface Booked {
  points?: number
  visits?: Visit[]
}

/**
 * Asks for a visit, which costs points. When no answer comes or it brings nothing, the schedule says whether it was
 * booked: a second try would cost as much again.
 */
const requestVisit =
  (
    place: string,
    { rpmReservationId, day, time }: VisitWish,
    more: object,
    schedule: AppThunk<Promise<Visit[] | undefined>>,
  ): AppThunk<Promise<Result<Booked>>> =>
  async dispatch => {
    const reply = await dispatch(
      callFor('app', pathTo(place, rpmReservationId), (path, key) =>
        kweApi.post<Envelope<number | undefined> & { listSchedule?: Visit[] }>(path, {
          key,
          scheduleTime: `${dashed(day)} ${time}`,
          ...more,
        }),
      ),
    )
    const result = resultOf(reply)
    if (result.status === 'success' && result.data !== undefined) {
      const points = typeof result.data === 'number' ? result.data : undefined
      return { status: 'success', data: { points, visits: readVisits(reply.data?.listSchedule) } }
    }
    if (result.status === 'failed' && reply.data) return result
    const visits = (await dispatch(schedule)) ?? []
    const isBooked = visits.some(({ scheduleDate, scheduleTime }) => scheduleDate === day && scheduleTime === time)
    return isBooked ? { status: 'success', data: { visits } } : unreadable
  }

export const requestCleaning = (wish: VisitWish) =>
  followed(
    cleaningVisit,
    requestVisit('rpm/handleSetCleaningSchedule', wish, {}, async (dispatch, getState) => {
      await dispatch(requestCleaningData(wish.rpmReservationId))
      return getState().bookingReducer.cleaningAddOnData?.cleaningSchedule
    }),
    ({ points: cleaningCount, visits: cleaningSchedule }) => ({ cleaningCount, cleaningSchedule }),
  )

export const requestTungauSchedule = ({ roomType, ...wish }: VisitWish & { roomType: string }) =>
  requestVisit('rpm/setTungauSchedule', wish, { roomType }, async (dispatch, getState) => {
    const { rpmReservationId } = wish
    const hotelId = getBookingDetail(getState())?.hotel.hotelId
    await dispatch(requestTungauAddOnData({ rpmReservationId, hotelId }))
    return getState().bookingReducer.sedotTungauData?.schedule
  })

interface ACWish extends VisitWish {
  /** The air conditioners in the order in which they were chosen; none where the home has no list of them. */
  foRoomsACId: (string | number)[]
  totalACRequested: number
}

export const requestServiceAC = ({ foRoomsACId, totalACRequested, ...wish }: ACWish) => {
  const visitDay = dashed(wish.day)
  const units = { startValidDate: visitDay, endValidDate: visitDay, foRoomsACId, totalACRequested }
  return requestVisit('rpm/handleSetCleaningACSchedule', wish, units, async (dispatch, getState) => {
    await dispatch(requestServiceACData(wish.rpmReservationId, getBookingDetail(getState())?.hotel.genId))
    return getState().bookingReducer.serviceACData?.serviceACSchedule
  })
}
