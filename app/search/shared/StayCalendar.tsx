import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { lazySheet } from '@/components/lazyScreen'
import { ModalBox } from '@/components/overlays/ModalBox'
import { Colors } from '@/components/StyleConstants'
import { clock } from '@/core/clock'
import { addDays, type Day } from '@/core/day'
import { useTexts } from '@/core/texts/i18n'

import { checkOutDays, draftDates, type StayTabs } from './searchDraft'

const CalendarContainer = lazySheet(async () => ({
  default: (await import('@/components/calendar/CalendarContainer')).CalendarContainer,
}))

interface CalendarProps {
  /** With a booking that it extends, only the last day can be picked. */
  draft: StayTabs & { parentBookingId?: string | null }
  /** The nights that are free; without them every night is. */
  availableDates?: Day[]
  onChoose: (checkIn?: Day, checkOut?: Day) => void
  onClose: () => void
}

/** Fills the screen while the dates of a stay are chosen. */
export function StayCalendar({ isOpen, ...props }: CalendarProps & { isOpen: boolean }) {
  const t = useTexts()
  return (
    <ModalBox
      isOpen={isOpen}
      onClose={props.onClose}
      swipeToClose={false}
      aria-label={t('common.selectDate')}
      style={styles.screen}
    >
      <Calendar {...props} />
    </ModalBox>
  )
}

/** For a yearly stay one picks the first day, for an extension the last one, else both. */
function Calendar({ draft, availableDates, onChoose, onClose }: CalendarProps) {
  const t = useTexts()
  const { checkInDate, checkOutDate } = draftDates(draft)
  /** A check-in that waits for its check-out. */
  const [start, setStart] = useState<Day>()
  // What was open when it opened stays so.
  const [minDate] = useState(clock.firstCheckIn)
  const settings = { ...look, minDate, availableDates, onClose }

  if (draft.stayDurationType === 'yearly') {
    return <CalendarContainer {...settings} datepickerType="single" openAt={checkInDate} onSelect={onChoose} />
  }
  if (draft.parentBookingId) {
    return (
      <CalendarContainer
        {...settings}
        datepickerType="single"
        initialMonth={checkInDate.slice(0, 6)}
        openAt={checkOutDate}
        minDate={addDays(checkInDate, 1)}
        availableDates={checkOutDays(checkInDate, availableDates)}
        onSelect={day => onChoose(checkInDate, day)}
      />
    )
  }
  return (
    <CalendarContainer
      {...settings}
      startDate={checkInDate}
      untilDate={checkOutDate}
      placeHolderStart={t('searchBox.checkinDate')}
      placeHolderUntil={t('searchBox.checkoutDate')}
      availableDates={start ? checkOutDays(start, availableDates) : availableDates}
      onSelect={(from, until) => setStart(until ? undefined : from)}
      onConfirm={(from, until) => {
        onChoose(from, until)
        onClose()
      }}
    />
  )
}

const look = {
  maxMonth: 13,
  selectedBackgroundColor: Colors.rumoraRed,
  todayColor: Colors.rumoraRed,
  buttonColor: Colors.rumoraRed,
}

const styles = StyleSheet.create({
  screen: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
})
