import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { getSortType } from '@/search/selectors'

import { RadioRow } from '../shared/RadioRow'
import { sortTypes } from '../shared/sortTypes'
import { ResetBar } from './ResetBar'

/** The sheet that sorts the results. */
export default function SortSwipe({ onSuccess }: ContentProps<'SortSwipe'>) {
  const t = useTexts()
  const [sortType, setSortType] = useState(useAppSelector(getSortType))
  return (
    <>
      <ScrollView role="radiogroup" aria-label={t('searchPage.sort')} contentContainerStyle={styles.choices}>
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

const styles = StyleSheet.create({ choices: { paddingTop: Layout.baseMargin } })
