import type { ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { FacilityPicker } from '@/results/shared/FacilityPicker'

import { getFacilities } from '../selectors'

export default function BuyFilterFacilityModal({ route }: ScreenProps<'buyFilterFacilityModal'>) {
  const { all } = useAppSelector(getFacilities)
  const isLoading = useAppSelector(state => state.buySellReducer.isLoadingFacilities)
  return <FacilityPicker {...route.params} facilities={all} isLoading={isLoading} />
}
