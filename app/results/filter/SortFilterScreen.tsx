import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import SortFilterModal from './SortFilterModal'

export default function SortFilterScreen({ route }: ScreenProps<'sortFilterModal'>) {
  const t = useTexts()
  const header = (
    <RumoraHeader title={t('searchPage.sortFilter')} renderLeftItem={() => <RumoraNavigationButton type="close" />} />
  )
  return (
    <RumoraScreen header={header}>
      <SortFilterModal onSuccess={filter => NavigationService.goBack() && route.params.onApplyFilter(filter)} />
    </RumoraScreen>
  )
}
