import { ask, pathTo } from '@/core/ask'
import { readList, requireData, withData } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import { depositLoad, detailLoad, saleLoad } from '../loads'
import { depositSubject, detailSubject } from '../selectors'
import type { BookingDetail, BookingKind, BookingRecord, Deposit, InstallmentSaleDetail } from '../types'

/** Opens a booking. Gives nothing when it could not be loaded or another one was opened meanwhile. */
export const requestBookingDetail =
  (id: string, kind: BookingKind): AppThunk<Promise<BookingDetail | null>> =>
  async dispatch => {
    const load = detailLoad.run(detailSubject(kind, id), async signal => {
      const path = pathTo(`${kind}s`, id)
      const record = await dispatch(ask<(BookingDetail & BookingRecord) | undefined>('user', path, {}, { signal }))
      const detail = requireData(withData(record, kind === 'bid' ? bidDetail : bookingAsBid))
      return withData(detail, bookingDetail => ({ bookingDetail }))
    })
    const result = await dispatch(load)
    return (result?.status === 'success' && result.data.bookingDetail) || null
  }

const bidDetail = (bid?: BookingDetail): BookingDetail | undefined => (bid?._id ? { ...bid, type: 'bid' } : undefined)

/** A booking in the form of a bid, for both are shown alike. Without its home and room there is nothing to show. */
export function bookingAsBid(record?: BookingRecord): BookingDetail | undefined {
  const { hotel, hotelRoom, bidPrice = 0 } = record ?? {}
  if (!record?._id || !hotel?.area || !hotel.city || !hotelRoom) return undefined
  const home = {
    ...hotel,
    hotelId: hotel.hotelId ?? hotel._id,
    hotelName: hotel.name,
    hotelRoomId: hotel.hotelRoomId ?? hotelRoom._id,
    hotelRoomName: hotelRoom.name,
    areaName: hotel.area.name,
    cityUrlName: hotel.city.urlName,
    profilePicture: typeof hotel.profilePicture === 'string' ? hotel.profilePicture : '',
    additionalFees: record.additionalFees,
  }
  return {
    ...record,
    type: 'booking',
    bookingId: record._id,
    bookingGenId: record.genId,
    price: bidPrice,
    dailyPrice: bidPrice / 20,
    selectedHotels: [home],
    booking: record,
  }
}

/** The deposits of a booking; `type` "refund" asks what has become of them. */
export const requestDepositByBookingId =
  (id: string, type?: 'refund'): AppThunk<Promise<void>> =>
  async dispatch => {
    const path = pathTo('rpm/getDepositByBookingIdForBookingDetail', id)
    const load = depositLoad.run(depositSubject(id, type), async signal => {
      const deposits = await dispatch(ask<Deposit[] | undefined>('user', path, { type }, { signal }))
      return withData(readList(deposits), bookingDeposit => ({ bookingDeposit }))
    })
    await dispatch(load)
  }

export const requestInstallmentSaleDetail =
  (id: string): AppThunk<Promise<void>> =>
  async dispatch => {
    const load = saleLoad.run(id, async signal => {
      const path = pathTo('installmentSales', id)
      const sale = await dispatch(ask<InstallmentSaleDetail | undefined>('user', path, {}, { signal }))
      const known = requireData(withData(sale, record => (record?._id ? record : undefined)))
      return withData(known, installmentSaleDetail => ({ installmentSaleDetail }))
    })
    await dispatch(load)
  }
