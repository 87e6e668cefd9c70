import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { NamedListScreen } from './NamedListScreen'

export default function AccommodationFacilitiesScreen({ route }: ScreenProps<'accommodationFacilities'>) {
  const t = useTexts()
  return <NamedListScreen title={t('propPage.listFacilities')} buttonType="back" entries={route.params.facilities} />
}
