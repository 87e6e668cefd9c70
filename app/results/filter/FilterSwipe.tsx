import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Chip } from '@/components/buttons/Chip'
import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import { RumoraTextbox } from '@/components/fields/RumoraTextbox'
import { Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { toggled } from '@/core/toggled'
import { getFilter, getSearchList } from '@/search/selectors'
import { noFilter } from '@/search/shared/options'
import type { AppliedFilter } from '@/search/types'

import { ChipRow } from '../shared/ChipRow'
import { FilterSection } from '../shared/FilterSection'
import { PriceSlider } from '../shared/PriceSlider'
import { ChipSection } from './ChipSection'
import { GuestOption } from './GuestOption'
import { ResetBar } from './ResetBar'

/** Picks the settings that can be changed in the filter sheet. */
const sheetSettings = (filter: AppliedFilter) => ({
  filterAccommodationName: filter.filterAccommodationName,
  selectedPrice: filter.selectedPrice,
  guestsFilter: filter.guestsFilter,
  selectedProvider: filter.selectedProvider,
  selectedPropertyOptions: filter.selectedPropertyOptions,
  selectedAreas: filter.selectedAreas,
  selectedBuildings: filter.selectedBuildings,
})

/** The sheet that filters the results. */
export default function FilterSwipe({ onSuccess }: ContentProps<'FilterSwipe'>) {
  const t = useTexts()
  const { priceFilter, propertyOptions, providers, buildings, areas, ...applied } = useAppSelector(getFilter)
  const { location } = useAppSelector(getSearchList)
  const [choices, setChoices] = useState(() => sheetSettings(applied))
  const [isDragging, setIsDragging] = useState(false)
  const change = (changes: Partial<typeof choices>) => setChoices({ ...choices, ...changes })

  return (
    <>
      <ScrollView
        scrollEnabled={!isDragging}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <FilterSection title={t('searchPage.propName')}>
          <RumoraTextbox
            value={choices.filterAccommodationName}
            placeholder={t('searchPage.ex', { ex: t('searchPage.exampleName') })}
            onChangeText={filterAccommodationName => change({ filterAccommodationName })}
            aria-label={t('searchPage.propName')}
            accessibilityLabel="property-name-input"
            containerStyle={styles.inset}
          />
        </FilterSection>
        <PriceSlider
          bounds={priceFilter}
          price={choices.selectedPrice}
          onChange={selectedPrice => change({ selectedPrice })}
          onDrag={setIsDragging}
        />
        <GuestOption guests={choices.guestsFilter} onChange={guestsFilter => change({ guestsFilter })} />
        <FilterSection title={t('searchPage.propertyOptions')}>
          {propertyOptions.map(({ value, text }) => (
            <RumoraCheckbox
              key={value}
              label={t(text)}
              checked={choices.selectedPropertyOptions.includes(value)}
              onChange={() => change({ selectedPropertyOptions: toggled(choices.selectedPropertyOptions, value) })}
              containerStyle={styles.option}
              accessibilityLabel={`property-option-${value}`}
            />
          ))}
        </FilterSection>
        <FilterSection role="radiogroup" title={t('searchPage.provider')}>
          <ChipRow>
            {providers.map(({ value, text }) => (
              <Chip
                key={value}
                role="radio"
                text={t(text)}
                isOn={choices.selectedProvider === value}
                onPress={() => change({ selectedProvider: value })}
                accessibilityLabel={`provider-${value}`}
              />
            ))}
          </ChipRow>
        </FilterSection>
        <ChipSection
          title={t('common.building')}
          options={buildings}
          selected={choices.selectedBuildings}
          onChange={selectedBuildings => change({ selectedBuildings })}
          searchPlaceholder={t('searchPage.searchBuilding')}
          accessibilityLabel="building"
        />
        {location?.category !== 'Area' && location?.category !== 'google' && (
          <ChipSection
            title={t('searchBox.Area')}
            options={areas}
            selected={choices.selectedAreas}
            onChange={selectedAreas => change({ selectedAreas })}
            searchPlaceholder={t('searchPage.searchArea')}
            accessibilityLabel="area"
          />
        )}
      </ScrollView>
      <ResetBar
        onReset={() => setChoices({ ...sheetSettings(noFilter), selectedPrice: [priceFilter.min, priceFilter.max] })}
        onApply={() => onSuccess(choices)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: Layout.baseMargin },
  inset: { marginHorizontal: Layout.baseMargin },
  option: { paddingHorizontal: Layout.baseMargin },
})
