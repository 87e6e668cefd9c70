import { useState } from 'react'
import { ScrollView } from 'react-native'

import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { getSortType } from '@/search/selectors'

import { RadioRow } from './RadioRow'
import { ResetBar } from './ResetBar'
import { sortTypes } from './sortTypes'

/** The order of the results. */
export default function SortSwipe({ onSuccess }: ContentProps<'SortSwipe'>) {
  const t = useTexts()
  const [sortType, setSortType] = useState(useAppSelector(getSortType))
  return (
    <>
      <ScrollView role="radiogroup" aria-label={t('searchPage.sort')}>
        {sortTypes.map(({ value, label }) => (
          <RadioRow
            key={value}
            label={t(label)}
            selected={value === sortType}
            onSelect={() => setSortType(value)}
            accessibilityLabel={`sort-${value}`}
          />
        ))}
      </ScrollView>
      <ResetBar onReset={() => setSortType('DEFAULT')} onApply={() => onSuccess({ sortType })} />
    </>
  )
}
