import { useState } from 'react'

import { CalendarModal, StayPicker } from '@/components/calendar/CalendarModal'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { addDays, formatDay } from '@/core/time/day'
import { useClock } from '@/core/time/useClock'
import type { CheckDates } from '@/search/shared/possibleDates'
import { SearchField } from '@/search/shared/SearchField'

interface StayFieldProps {
  stay: CheckDates
  onChange: (stay: CheckDates) => void
}

/** A field to choose the first and the last day of a stay. */
export function StayField({ stay: { checkInDate, checkOutDate }, onChange }: StayFieldProps) {
  const t = useTexts()
  const locale = useLocale()
  const minDate = useClock(clock.firstCheckIn)
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <>
      <SearchField
        icon="dates"
        caption={t('availCheck.dates')}
        value={`${formatDay(checkInDate, locale)} - ${formatDay(checkOutDate, locale)}`}
        onPress={() => setIsOpen(true)}
        accessibilityLabel="dates-box"
      />
      <CalendarModal isOpen={isOpen} onClose={close}>
        <StayPicker
          minDate={minDate}
          startDate={checkInDate}
          untilDate={checkOutDate}
          onConfirm={(from, until) => {
            if (from) onChange({ checkInDate: from, checkOutDate: until ?? addDays(from, 1) })
            close()
          }}
          onClose={close}
        />
      </CalendarModal>
    </>
  )
}
