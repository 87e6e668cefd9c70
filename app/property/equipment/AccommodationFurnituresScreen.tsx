import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { NamedListScreen } from './NamedListScreen'

export default function AccommodationFurnituresScreen({ route }: ScreenProps<'accommodationFurnitures'>) {
  const t = useTexts()
  return <NamedListScreen title={t('buySell.furniture.title')} entries={route.params.facilities} />
}
