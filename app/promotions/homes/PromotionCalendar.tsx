import { useState } from 'react'

import { CalendarModal, StayPicker } from '@/components/calendar/CalendarModal'
import { useAppDispatch } from '@/core/state/redux'
import { clock } from '@/core/time/clock'
import type { Day } from '@/core/time/day'
import { useClock } from '@/core/time/useClock'

import { changeFilter } from '../page/pageActions'
import type { SpecialAccommodationsFilter } from '../types'
import { anyPromotedHome, openDays, periodOf, datesOfPeriod } from './filter'

interface PromotionCalendarProps {
  filter: SpecialAccommodationsFilter
  isPremium: boolean
  onClose: () => void
}

/** A calendar for choosing the dates of a promoted stay. */
export const PromotionCalendar = ({ isOpen, ...props }: PromotionCalendarProps & { isOpen: boolean }) => (
  <CalendarModal isOpen={isOpen} onClose={props.onClose}>
    <PromotedStayPicker {...props} />
  </CalendarModal>
)

/** For a yearly stay the guest only chooses the first day, otherwise the first and the last day. */
function PromotedStayPicker({ filter, isPremium, onClose }: PromotionCalendarProps) {
  const dispatch = useAppDispatch()
  const { checkIn, checkOut, period, yearlyDuration } = filter
  /** Holds the selected check-in day until a check-out day is selected. */
  const [start, setStart] = useState<Day>()
  const firstDay = useClock(clock.firstCheckIn)
  const days = openDays(period, isPremium, firstDay, start)

  if (period === 'yearly') {
    return (
      <StayPicker
        {...days}
        datepickerType="single"
        selectedDate={checkIn}
        onSelect={day => day !== checkIn && dispatch(changeFilter(datesOfPeriod(day, period, yearlyDuration)))}
        onClose={onClose}
      />
    )
  }

  function confirm(from = firstDay, until?: Day) {
    const stay = until ? { checkIn: from, checkOut: until } : datesOfPeriod(from, period)
    // On the premium page, choosing new dates resets the other filters.
    const changes = isPremium ? { ...stay, ...anyPromotedHome, period: periodOf(stay) } : stay
    if (stay.checkIn !== checkIn || stay.checkOut !== checkOut) dispatch(changeFilter(changes))
    onClose()
  }
  return (
    <StayPicker
      {...days}
      startDate={checkIn}
      untilDate={checkOut}
      onSelect={(from, until) => setStart(until ? undefined : from)}
      onConfirm={confirm}
      onClose={onClose}
    />
  )
}
