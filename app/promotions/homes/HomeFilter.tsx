import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay } from '@/core/time/day'
import calendar from '@/images/promotion/calendar.svg'
import discount from '@/images/promotion/discountshape.svg'
import { Picture } from '@/platform/picture'

import { changeFilter } from '../page/pageActions'
import type { PromotionState } from '../reducer'
import { datesOfPeriod } from './filter'
import { PromotionCalendar } from './PromotionCalendar'

interface HomeFilterProps {
  page: PromotionState
  isPremium: boolean
}

/** The filter above the homes of a promotion. */
export function HomeFilter({ page, isPremium }: HomeFilterProps) {
  const t = useTexts()
  const locale = useLocale()
  const dispatch = useAppDispatch()
  const [isCalendarOpen, setIsCalendarOpen] = useState(false)
  const { specialAccommodationsFilter: filter, citiesSpecialAccommodations: cities } = page
  const title = (
    <View style={styles.row}>
      <Picture source={discount} style={styles.icon} />
      <RumoraText role="heading" size={16} bold>
        {t('promotionDetail.promoProperty')}
      </RumoraText>
    </View>
  )
  if (!filter) return <View style={styles.bar}>{title}</View>

  const { currentCityIndex, checkIn, checkOut, period, yearlyDuration } = filter
  const isDisabled = page.isLoadingSpecialAccommodations

  const chooseCity = () =>
    NavigationService.navigate('rumoraSelectionModal', {
      title: 'promotionDetail.chooseCity',
      itemList: cities,
      selectedIndex: currentCityIndex,
      onSelect: index => index !== currentCityIndex && dispatch(changeFilter({ currentCityIndex: index })),
    })
  const chooseYears = () =>
    NavigationService.navigate('durationModal', {
      maxDuration: 2,
      selectedDuration: yearlyDuration,
      onSelectDuration: count =>
        count !== yearlyDuration &&
        dispatch(changeFilter({ yearlyDuration: count, ...datesOfPeriod(checkIn, 'yearly', count) })),
    })
  const openSheet = () =>
    RumoraSwipeModal.show({
      name: 'PromotionSortFilterModal',
      data: { stayDurationType: period },
      title: t('searchPage.sortFilter'),
      useNewCustomHeader: true,
      style: { maxHeight: '90%' },
      onSuccess: choices => dispatch(changeFilter(choices)),
    })

  return (
    <View style={styles.bar}>
      {title}
      <View style={styles.row}>
        <BarButton onPress={chooseCity} isDisabled={isDisabled} label="choose-city">
          <Icon name="location-outline" size={20} color={Colors.rumoraRed} />
          <RumoraText numberOfLines={1} style={styles.text}>
            {cities[currentCityIndex]?.text}
          </RumoraText>
          <Icon name="chevron-down" size={15} />
        </BarButton>
        <RumoraPressable
          onPress={openSheet}
          disabled={isDisabled}
          aria-label={t('searchPage.sortFilter')}
          style={styles.more}
          {...generateTestLabel('filter-button')}
        >
          <Icon name="options" size={20} color={Colors.white} />
        </RumoraPressable>
      </View>
      <View style={styles.row}>
        <BarButton onPress={() => setIsCalendarOpen(true)} isDisabled={isDisabled} label="choose-dates">
          <Picture source={calendar} style={styles.icon} />
          <RumoraText numberOfLines={1} style={styles.text}>
            {`${formatDay(checkIn, locale)} - ${formatDay(checkOut, locale)}`}
          </RumoraText>
        </BarButton>
        {period === 'yearly' && (
          <BarButton onPress={chooseYears} isDisabled={isDisabled} label="choose-years" isShort>
            <RumoraText>{t('common.years', { count: yearlyDuration })}</RumoraText>
            <Icon name="chevron-down" size={15} />
          </BarButton>
        )}
      </View>
      <PromotionCalendar
        filter={filter}
        isPremium={isPremium}
        isOpen={isCalendarOpen}
        onClose={() => setIsCalendarOpen(false)}
      />
    </View>
  )
}

interface BarButtonProps {
  onPress: () => void
  isDisabled: boolean
  isShort?: boolean
  label: string
  children: ReactNode
}

const BarButton = ({ onPress, isDisabled, isShort = false, label, children }: BarButtonProps) => (
  <RumoraPressable
    onPress={onPress}
    disabled={isDisabled}
    style={[styles.button, !isShort && styles.wide]}
    {...generateTestLabel(label)}
  >
    {children}
  </RumoraPressable>
)

const styles = StyleSheet.create({
  bar: { gap: Layout.smallMargin, paddingTop: Layout.baseMargin, paddingHorizontal: Layout.baseMargin },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  icon: { width: 20, height: 20 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: Layout.controlHeight,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
  },
  wide: { flex: 1 },
  text: { flex: 1 },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Layout.controlHeight,
    height: Layout.controlHeight,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.rumoraRed,
  },
})
