import { CalendarModal, StayPicker } from '@/components/calendar/CalendarModal'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { formatDay, type Day } from '@/core/time/day'
import { useClock } from '@/core/time/useClock'
import { SearchField } from '@/search/shared/SearchField'

interface CheckInFieldProps {
  day?: Day
  onChange: (day: Day) => void
  onPress: () => void
  errorMessage?: string
  isCalendarOpen: boolean
  onCalendarClose: () => void
}

export function CheckInField({ day, onChange, isCalendarOpen, onCalendarClose, ...field }: CheckInFieldProps) {
  const t = useTexts()
  const locale = useLocale()
  const minDate = useClock(clock.firstCheckIn)
  const caption = t('requestViewing.checkIn')
  return (
    <>
      <SearchField
        {...field}
        icon="dates"
        caption={caption}
        placeholder={caption}
        value={day && formatDay(day, locale)}
        accessibilityLabel="check-in-box"
      />
      <CalendarModal isOpen={isCalendarOpen} onClose={onCalendarClose}>
        <StayPicker
          datepickerType="single"
          minDate={minDate}
          openAt={day}
          selectedDate={day}
          onSelect={onChange}
          onClose={onCalendarClose}
        />
      </CalendarModal>
    </>
  )
}
