import { useTexts } from '@/core/texts/i18n'
import type { FilterOption } from '@/core/types'

import { FilterPicker } from './FilterPicker'

interface FacilityPickerProps {
  facilities: FilterOption[]
  isLoading: boolean
  selectedFacilities: string[]
  onClose: (ids: string[]) => void
}

export function FacilityPicker({ facilities, isLoading, selectedFacilities, onClose }: FacilityPickerProps) {
  const t = useTexts()
  return (
    <FilterPicker
      options={facilities}
      isLoading={isLoading}
      selected={selectedFacilities}
      placeholder={t('searchPage.searchFacility')}
      onClose={onClose}
    />
  )
}
