import { StyleSheet } from 'react-native'

import { lazySheet } from '@/components/lazyScreen'
import { ModalBox } from '@/components/overlays/ModalBox'
import { Colors } from '@/components/StyleConstants'
import { clock } from '@/core/clock'
import { formatDay, type Day } from '@/core/day'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { useClock } from '@/core/useClock'
import { SearchField } from '@/search/shared/SearchField'

const CalendarContainer = lazySheet(async () => ({
  default: (await import('@/components/calendar/CalendarContainer')).CalendarContainer,
}))

interface CheckInFieldProps {
  day?: Day
  onChange: (day: Day) => void
  onPress: () => void
  errorMessage?: string
  isCalendarOpen: boolean
  onCalendarClose: () => void
}

/** The first day of a stay, of those that can still be. */
export function CheckInField({ day, onChange, isCalendarOpen, onCalendarClose, ...field }: CheckInFieldProps) {
  const t = useTexts()
  const locale = useLocale()
  const minDate = useClock(clock.firstCheckIn)
  const caption = t('requestViewing.checkIn')
  return (
    <>
      <SearchField
        {...field}
        sign="dates"
        caption={caption}
        placeholder={caption}
        value={day && formatDay(day, locale)}
        accessibilityLabel="check-in-box"
      />
      <ModalBox
        isOpen={isCalendarOpen}
        onClose={onCalendarClose}
        swipeToClose={false}
        aria-label={t('common.selectDate')}
        style={styles.calendar}
      >
        <CalendarContainer
          datepickerType="single"
          maxMonth={12}
          minDate={minDate}
          openAt={day}
          selectedDate={day}
          selectedBackgroundColor={Colors.rumoraRed}
          todayColor={Colors.rumoraRed}
          onSelect={onChange}
          onClose={onCalendarClose}
        />
      </ModalBox>
    </>
  )
}

const styles = StyleSheet.create({
  calendar: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
})
