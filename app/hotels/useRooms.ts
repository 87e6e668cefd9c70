import { useEffect, useEffectEvent, useRef, useState } from 'react'

import type { Day } from '@/core/day'
import type { Result } from '@/core/result'
import { useAppDispatch } from '@/core/state/redux'
import { fetchExpediaAccommodationRooms } from '@/property/actions'
import type { HotelRoom } from '@/stays/shared/hotel/types'

export interface RoomSearch {
  checkInDate: Day
  checkOutDate: Day
  nights: number
  guest: { adult: number; childAges: number[] }
}

/** The rooms of a hotel for a stay. There is no answer while they are looked for. */
export function useRooms(hotelId: string, first: RoomSearch) {
  const dispatch = useAppDispatch()
  const [answer, setAnswer] = useState<Result<HotelRoom[]>>()
  const wanted = useRef<RoomSearch>(undefined)

  /** What is asked meanwhile follows, and nobody sees the rooms of a stay that has been changed. */
  async function find(next: RoomSearch) {
    const isSearching = wanted.current !== undefined
    wanted.current = next
    if (isSearching) return
    let result
    do {
      next = wanted.current
      result = await dispatch(fetchExpediaAccommodationRooms<HotelRoom>(queryOf(hotelId, next)))
    } while (wanted.current !== next)
    wanted.current = undefined
    setAnswer(result)
  }

  const start = useEffectEvent(() => void find(first))
  useEffect(() => start(), [])

  function search(next: RoomSearch) {
    setAnswer(undefined)
    return find(next)
  }
  return { answer, search }
}

const queryOf = (hotelId: string, { checkInDate, checkOutDate, nights, guest }: RoomSearch) => ({
  hotelId,
  formattedCheckinDate: checkInDate,
  formattedCheckoutDate: checkOutDate,
  numberOfGuests: guest.adult,
  numberOfNights: nights,
  childAges: guest.childAges,
})
