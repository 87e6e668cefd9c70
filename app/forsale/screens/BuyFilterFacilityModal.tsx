import { FilterPicker } from '@/components/lists/FilterPicker'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { getFacilities } from '../selectors'

export default function BuyFilterFacilityModal({ route }: ScreenProps<'buyFilterFacilityModal'>) {
  const t = useTexts()
  const { selectedFacilities, onClose } = route.params
  const { all } = useAppSelector(getFacilities)
  const isLoading = useAppSelector(state => state.buySellReducer.isLoadingFacilities)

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
