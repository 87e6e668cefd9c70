import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { NamedListScreen } from './NamedListScreen'

export default function AccommodationBuildingFacilitiesScreen({
  route,
}: ScreenProps<'accommodationBuildingFacilities'>) {
  const t = useTexts()
  return <NamedListScreen title={t('propPage.buildingFacilities.title')} entries={route.params.facilities} />
}
