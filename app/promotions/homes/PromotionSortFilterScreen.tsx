import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { changeFilter } from '../page/pageActions'
import PromotionSortFilterModal from './PromotionSortFilterModal'

/** Shows the sheet for sorting and filtering promoted homes as a screen. */
export default function PromotionSortFilterScreen() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const stay = useAppSelector(state => state.promotionReducer.specialAccommodationsFilter?.period)
  const header = (
    <RumoraHeader title={t('searchPage.sortFilter')} renderLeftItem={() => <RumoraNavigationButton type="close" />} />
  )
  return (
    <RumoraScreen header={header}>
      <PromotionSortFilterModal
        stayDurationType={stay ?? 'daily'}
        onSuccess={choices => NavigationService.goBack() && dispatch(changeFilter(choices))}
      />
    </RumoraScreen>
  )
}
