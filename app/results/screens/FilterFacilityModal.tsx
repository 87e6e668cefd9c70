import { FilterPicker } from '@/components/lists/FilterPicker'
import { useTexts } from '@/core/texts/i18n'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { getFacilities } from '@/search/selectors'

export default function FilterFacilityModal({ route }: ScreenProps<'filterFacilityModal'>) {
  const t = useTexts()
  const { selectedFacilities, onClose } = route.params
  const { all } = useAppSelector(getFacilities)
  const isLoading = useAppSelector(state => state.searchReducer.isLoadingFacilities)

  return (
    <FilterPicker
      options={all}
      isLoading={isLoading}
      selected={selectedFacilities}
      placeholder={t('searchPage.searchFacility')}
      onClose={ids => NavigationService.goBack() && onClose(ids)}
    />
  )
}
