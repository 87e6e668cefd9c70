import { Chip } from '@/components/buttons/Chip'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { getActiveSortFilter, getFilter, getSearchList } from '@/search/selectors'
import type { SellType } from '@/search/types'

import { applyPanel, togglePropertyOption, toggleSellType } from '../filter/filterActions'
import { ChipStrip } from '../shared/ChipStrip'
import { FilterButton } from '../shared/FilterButton'

/** A row of chips for the most used filters. */
export function QuickChips({ isDisabled }: { isDisabled: boolean }) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { stayDurationType, selectedSellTypes } = useAppSelector(getSearchList)
  const { propertyOptions, selectedPropertyOptions } = useAppSelector(getFilter)
  const { sortFilterShareType } = useAppSelector(state => state.searchReducer)
  const count = useAppSelector(getActiveSortFilter)
  // Daily stays are always furnished, and yearly stays have no promotions.
  const isDaily = stayDurationType === 'daily'
  const sellTypes: SellType[] = isDaily ? ['Full Furnished'] : ['Full Furnished', 'Unfurnished']
  const options = propertyOptions.filter(({ value }) => value !== 'inPromotion' || stayDurationType !== 'yearly')

  const openPanel = () =>
    RumoraSwipeModal.show({
      name: 'SortFilterModal',
      title: t('searchPage.sortFilter'),
      useNewCustomHeader: true,
      style: { maxHeight: '90%' },
      onSuccess: settings => dispatch(applyPanel(settings)),
    })

  return (
    <ChipStrip>
      {sortFilterShareType === 'baseline' && <FilterButton count={count} isDisabled={isDisabled} onPress={openPanel} />}
      {sellTypes.map(sellType => (
        <Chip
          key={sellType}
          text={t(`sellTypes.${sellType}`)}
          isOn={isDaily || selectedSellTypes.includes(sellType)}
          onPress={isDaily || isDisabled ? undefined : () => dispatch(toggleSellType(sellType))}
          accessibilityLabel={`sell-type-${sellType}`}
        />
      ))}
      {options.map(({ value, text }) => (
        <Chip
          key={value}
          text={t(text)}
          isOn={selectedPropertyOptions.includes(value)}
          onPress={isDisabled ? undefined : () => dispatch(togglePropertyOption(value))}
          accessibilityLabel={`property-option-${value}`}
        />
      ))}
    </ChipStrip>
  )
}
