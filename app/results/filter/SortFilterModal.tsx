import { useState } from 'react'

import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { getAppliedFilter, getAreas, getBuildings } from '@/search/selectors'
import { noFilter } from '@/search/shared/options'
import type { AppliedFilter } from '@/search/types'

import { FilterPanel } from '../shared/FilterPanel'
import { RadioSection } from '../shared/RadioSection'
import { SortAndPrice } from '../shared/SortAndPrice'
import { FacilitySection } from './FacilitySection'
import { buildingFacilityOptions, unitFacilityOptions } from './filterChoices'
import { GuestSection } from './GuestSection'
import { KeywordBox } from './KeywordBox'
import { OptionSection } from './OptionSection'

export default function SortFilterModal({ onSuccess }: { onSuccess: (filter: AppliedFilter) => void }) {
  const t = useTexts()
  const [filter, setFilter] = useState(useAppSelector(getAppliedFilter))
  const { searchList, providers } = useAppSelector(state => state.searchReducer)
  const buildings = useAppSelector(getBuildings)
  const areas = useAppSelector(getAreas)

  const { stayDurationType, selectedPropertyTypes, location } = searchList
  const change = (changes: Partial<AppliedFilter>) => setFilter({ ...filter, ...changes })

  return (
    <FilterPanel
      onApply={() => onSuccess(filter)}
      // Keeps the property options, which are set by the chips above the list, not in this panel.
      onClear={() => setFilter({ ...noFilter, selectedPropertyOptions: filter.selectedPropertyOptions })}
    >
      <KeywordBox
        text={filter.filterAccommodationName}
        placeholder={t('searchPage.inputAccName')}
        onChange={filterAccommodationName => change({ filterAccommodationName })}
      />
      <SortAndPrice
        stayDurationType={stayDurationType}
        sortType={filter.sortType}
        selectedPrice={filter.selectedPrice}
        onChange={change}
      />
      {stayDurationType !== 'daily' && (
        <GuestSection guests={filter.guestsFilter} onChange={guestsFilter => change({ guestsFilter })} />
      )}
      {selectedPropertyTypes.join() !== 'house' && (
        <OptionSection
          title={t('common.building')}
          options={buildings}
          selected={filter.selectedBuildings}
          onChange={selectedBuildings => change({ selectedBuildings })}
          searchPlaceholder={t('searchPage.searchBuilding')}
          accessibilityLabel="building"
        />
      )}
      {location?.category !== 'Area' && location?.category !== 'google' && (
        <OptionSection
          title={t('searchBox.Area')}
          options={areas}
          selected={filter.selectedAreas}
          onChange={selectedAreas => change({ selectedAreas })}
          searchPlaceholder={t('searchPage.searchArea')}
          accessibilityLabel="area"
        />
      )}
      <FacilitySection
        title={t('common.buildingFacilities')}
        options={buildingFacilityOptions}
        selected={filter.selectedFacilities}
        onChange={selectedFacilities => change({ selectedFacilities })}
      />
      <FacilitySection
        title={t('common.unitFacilities')}
        options={unitFacilityOptions}
        selected={filter.selectedUnitFacilities}
        onChange={selectedUnitFacilities => change({ selectedUnitFacilities })}
      />
      <RadioSection
        title={t('searchPage.provider')}
        choices={providers.map(({ value, text }) => ({ value, text: t(text) }))}
        selected={filter.selectedProvider}
        onSelect={selectedProvider => change({ selectedProvider })}
        accessibilityLabel="provider"
      />
    </FilterPanel>
  )
}
