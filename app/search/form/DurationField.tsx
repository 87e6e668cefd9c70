import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { chooseDuration, draftDuration } from '../shared/searchDraft'
import { SearchField } from '../shared/SearchField'
import type { DraftProps } from '../shared/useSearchDraft'

/** A field that opens a picker for the number of months or years. */
export function DurationField({ draft, change }: DraftProps) {
  const t = useTexts()
  const isMonthly = draft.stayDurationType === 'monthly'
  const count = draftDuration(draft)
  return (
    <SearchField
      icon="duration"
      caption={t(isMonthly ? 'common.Month' : 'common.Year')}
      value={t(isMonthly ? 'common.months' : 'common.years', { count })}
      onPress={() =>
        NavigationService.navigate('durationModal', {
          durationType: isMonthly ? 'month' : 'year',
          maxDuration: isMonthly ? 12 : 2,
          selectedDuration: count,
          onSelectDuration: length => change(before => chooseDuration(before, length)),
        })
      }
      accessibilityLabel={`${draft.stayDurationType}-duration-box`}
    />
  )
}
