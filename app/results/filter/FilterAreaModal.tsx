import type { ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { getAreas } from '@/search/selectors'

import { FilterPicker } from '../shared/FilterPicker'

export default function FilterAreaModal({ route }: ScreenProps<'filterAreaModal'>) {
  const t = useTexts()
  const { selectedAreas, onClose } = route.params
  const { all } = useAppSelector(getAreas)

  return (
    <FilterPicker options={all} selected={selectedAreas} placeholder={t('searchPage.searchArea')} onClose={onClose} />
  )
}
