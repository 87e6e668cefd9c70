import { useState } from 'react'

import { formatDay, type Day } from '@/core/day'
import { useLocale } from '@/core/i18n'

import { SearchField } from '../shared/SearchField'
import { chooseDates, datesOf } from '../shared/searchDraft'
import type { DraftProps } from '../shared/useSearchDraft'
import { StayCalendar } from './StayCalendar'

export function DatesField({ draft, change, availableDates }: DraftProps & { availableDates?: Day[] }) {
  const locale = useLocale()
  const [isOpen, setIsOpen] = useState(false)
  const { checkInDate, checkOutDate } = datesOf(draft)

  function open() {
    // The calendar starts with dates that can still be had.
    change(same => same)
    setIsOpen(true)
  }

  return (
    <>
      <SearchField
        sign="dates"
        caption="Check In - Check Out"
        value={`${formatDay(checkInDate, locale)} - ${formatDay(checkOutDate, locale)}`}
        onPress={open}
        accessibilityLabel={`checkin-box-${draft.stayDurationType}`}
      />
      <StayCalendar
        isOpen={isOpen}
        draft={draft}
        availableDates={availableDates}
        onChoose={(checkIn, checkOut) => change(before => chooseDates(before, checkIn, checkOut))}
        onClose={() => setIsOpen(false)}
      />
    </>
  )
}
