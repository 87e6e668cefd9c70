import { useState } from 'react'

import { CalendarModal, StayPicker } from '@/components/calendar/CalendarModal'
import { clock } from '@/core/time/clock'
import { addDays, type Day } from '@/core/time/day'
import { useClock } from '@/core/time/useClock'

import { checkOutDays, draftDates, lastCheckOut, type StayTabs } from './searchDraft'

interface DraftCalendarProps {
  /** With a `parentBookingId`, the stay extends a booking, so only the check-out can be changed. */
  draft: StayTabs & { parentBookingId?: string | null }
  /** The free nights. By default all nights are free. */
  availableDates?: Day[]
  onChoose: (checkIn?: Day, checkOut?: Day) => void
  onClose: () => void
}

/** The full-screen calendar for the dates of a stay. */
export const StayCalendar = ({ isOpen, ...props }: DraftCalendarProps & { isOpen: boolean }) => (
  <CalendarModal isOpen={isOpen} onClose={props.onClose}>
    <DraftCalendar {...props} />
  </CalendarModal>
)

/** Asks for the check-in of a yearly stay, the check-out of an extension, or both dates of any other stay. */
function DraftCalendar({ draft, availableDates, onChoose, onClose }: DraftCalendarProps) {
  const { checkInDate, checkOutDate } = draftDates(draft)
  /** The chosen check-in, until the check-out is chosen. */
  const [start, setStart] = useState<Day>()
  const minDate = useClock(clock.firstCheckIn)
  const settings = { minDate, availableDates, onClose }

  if (draft.stayDurationType === 'yearly') {
    return <StayPicker {...settings} datepickerType="single" openAt={checkInDate} onSelect={onChoose} />
  }
  if (draft.parentBookingId) {
    return (
      <StayPicker
        {...settings}
        datepickerType="single"
        initialMonth={checkInDate.slice(0, 6)}
        openAt={checkOutDate}
        minDate={addDays(checkInDate, 1)}
        maxDate={availableDates && lastCheckOut(checkInDate, availableDates)}
        availableDates={checkOutDays(checkInDate, availableDates)}
        onSelect={day => onChoose(checkInDate, day)}
      />
    )
  }
  return (
    <StayPicker
      {...settings}
      startDate={checkInDate}
      untilDate={checkOutDate}
      availableDates={start ? checkOutDays(start, availableDates) : availableDates}
      onSelect={(from, until) => setStart(until ? undefined : from)}
      onConfirm={(from, until) => {
        onChoose(from, until)
        onClose()
      }}
    />
  )
}
