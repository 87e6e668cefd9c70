import { formatDay } from '@/core/day'
import { useLocale } from '@/core/i18n'

import { SearchField } from './SearchField'
import { datesOf, type SearchDraft } from './searchDraft'

interface DatesFieldProps {
  draft: SearchDraft
  caption?: string
  onPress: () => void
}

export function DatesField({ draft, caption, onPress }: DatesFieldProps) {
  const locale = useLocale()
  const { checkInDate, checkOutDate } = datesOf(draft)
  return (
    <SearchField
      sign="dates"
      caption={caption}
      value={`${formatDay(checkInDate, locale)} - ${formatDay(checkOutDate, locale)}`}
      onPress={onPress}
      accessibilityLabel={`checkin-box-${draft.stayDurationType}`}
    />
  )
}
