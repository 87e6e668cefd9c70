import { useLocale } from '@/core/texts/i18n'
import { formatDay } from '@/core/time/day'

import { draftDates, type SearchDraft } from './searchDraft'
import { SearchField } from './SearchField'

interface DatesFieldProps {
  draft: SearchDraft
  caption?: string
  onPress: () => void
  accessibilityLabel: string
}

export function DatesField({ draft, ...field }: DatesFieldProps) {
  const locale = useLocale()
  const { checkInDate, checkOutDate } = draftDates(draft)
  return (
    <SearchField
      {...field}
      icon="dates"
      value={`${formatDay(checkInDate, locale)} - ${formatDay(checkOutDate, locale)}`}
    />
  )
}
