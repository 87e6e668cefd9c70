import { FilterPicker } from '@/components/FilterPicker'
import { useTexts } from '@/core/i18n'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/redux'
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
