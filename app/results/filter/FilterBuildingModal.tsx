import type { ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { getBuildings } from '@/search/selectors'

import { FilterPicker } from '../shared/FilterPicker'

export default function FilterBuildingModal({ route }: ScreenProps<'filterBuildingModal'>) {
  const t = useTexts()
  const { selectedBuildings, onClose } = route.params
  const { all } = useAppSelector(getBuildings)

  return (
    <FilterPicker
      options={all}
      selected={selectedBuildings}
      placeholder={t('searchPage.searchBuilding')}
      onClose={onClose}
    />
  )
}
