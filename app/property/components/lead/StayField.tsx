import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { lazySheet } from '@/components/lazyScreen'
import { ModalBox } from '@/components/overlays/ModalBox'
import { Colors } from '@/components/StyleConstants'
import { clock } from '@/core/clock'
import { addDays, formatDay } from '@/core/day'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { useClock } from '@/core/useClock'
import type { StayDates } from '@/search/shared/possibleDates'
import { SearchField } from '@/search/shared/SearchField'

const CalendarContainer = lazySheet(async () => ({
  default: (await import('@/components/calendar/CalendarContainer')).CalendarContainer,
}))

interface StayFieldProps {
  stay: StayDates
  onChange: (stay: StayDates) => void
}

/** The first and the last day of a stay. */
export function StayField({ stay: { checkInDate, checkOutDate }, onChange }: StayFieldProps) {
  const t = useTexts()
  const locale = useLocale()
  const minDate = useClock(clock.firstCheckIn)
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <>
      <SearchField
        sign="dates"
        caption={t('availCheck.dates')}
        value={`${formatDay(checkInDate, locale)} - ${formatDay(checkOutDate, locale)}`}
        onPress={() => setIsOpen(true)}
        accessibilityLabel="dates-box"
      />
      <ModalBox
        isOpen={isOpen}
        onClose={close}
        swipeToClose={false}
        aria-label={t('common.selectDate')}
        style={styles.calendar}
      >
        <CalendarContainer
          minDate={minDate}
          startDate={checkInDate}
          untilDate={checkOutDate}
          placeHolderStart={t('searchBox.checkinDate')}
          placeHolderUntil={t('searchBox.checkoutDate')}
          selectedBackgroundColor={Colors.rumoraRed}
          todayColor={Colors.rumoraRed}
          buttonColor={Colors.rumoraRed}
          onConfirm={(from, until) => {
            if (from) onChange({ checkInDate: from, checkOutDate: until ?? addDays(from, 1) })
            close()
          }}
          onClose={close}
        />
      </ModalBox>
    </>
  )
}

const styles = StyleSheet.create({
  calendar: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
})
