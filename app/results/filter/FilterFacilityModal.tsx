import type { ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { getFacilities } from '@/search/selectors'

import { FacilityPicker } from '../shared/FacilityPicker'

export default function FilterFacilityModal({ route }: ScreenProps<'filterFacilityModal'>) {
  const { all } = useAppSelector(getFacilities)
  const isLoading = useAppSelector(state => state.searchReducer.isLoadingFacilities)
  return <FacilityPicker {...route.params} facilities={all} isLoading={isLoading} />
}
