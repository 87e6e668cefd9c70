import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Dropdown } from '@/components/fields/Dropdown'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { daysBetween, formatDay, type Day } from '@/core/time/day'
import { calculateStayDuration, stayLength } from '@/core/time/stayDuration'
import { useClock } from '@/core/time/useClock'
import { datesFrom, toPossibleDates } from '@/search/shared/possibleDates'

import { RumoraNewCustomDatePicker } from './RumoraNewCustomDatePicker'

const MAX_MONTHS = 12
const MAX_YEARS = 3

interface PickedStay {
  start: Day
  /** The check-out. While it is missing, the stay lasts `count` days, months or years. */
  until?: Day
  count: number
}

export default function DatePickerModal({
  type,
  stayDurationType = 'daily',
  duration = 1,
  checkinDate,
  checkoutDate,
  onSuccess,
}: ContentProps<'NewDatePicker'>) {
  const t = useTexts()
  const locale = useLocale()
  const minDate = useClock(clock.firstCheckIn)
  const isYearly = stayDurationType === 'yearly'
  const isSingle = type === 'single' || isYearly

  const endOf = (start: Day, count: number) => datesFrom(start, stayDurationType, count).checkOutDate
  const lasting = (start: Day, count: number): PickedStay => ({ start, until: endOf(start, count), count })

  const [{ start, until, count }, setStay] = useState<PickedStay>(() => {
    const given = toPossibleDates({ checkInDate: checkinDate, checkOutDate: checkoutDate })
    return isYearly
      ? lasting(given.checkInDate, duration)
      : { start: given.checkInDate, until: given.checkOutDate, count: duration }
  })

  const end = until ?? endOf(start, count)
  const stay = calculateStayDuration(start, end)
  const length = { daily: daysBetween(start, end), monthly: stay.numberOfMonths, yearly: stay.numberOfMonths / 12 }[
    stayDurationType
  ]
  const textOf = (value: number) => t(isYearly ? 'common.years' : 'common.months', { count: value })

  function selectDay(day: Day) {
    if (isSingle) setStay(lasting(day, count))
    else if (until || day <= start) setStay({ start: day, count: length || duration })
    else setStay({ start, until: day, count })
  }

  return (
    <>
      <View aria-live="polite" style={styles.ends}>
        <View style={styles.end}>
          <RumoraText size={12} style={styles.quiet}>
            {t('searchPage.checkIn')}
          </RumoraText>
          <RumoraText size={16} bold>
            {formatDay(start, locale)}
          </RumoraText>
        </View>
        <View style={[styles.end, styles.checkOut]}>
          <RumoraText size={12} style={styles.quiet}>
            {t('searchPage.checkOut')}
          </RumoraText>
          <RumoraText size={16} bold={Boolean(until)} style={!until && styles.quiet}>
            {until ? formatDay(until, locale) : t('searchPage.chooseCheckOut')}
          </RumoraText>
        </View>
      </View>
      {stayDurationType !== 'daily' && (
        <View style={styles.duration}>
          <Dropdown
            icon="stopwatch-outline"
            title={t('common.selectDuration')}
            value={isYearly ? textOf(length) : stayLength(stay, t)}
            options={Array.from({ length: isYearly ? MAX_YEARS : MAX_MONTHS }, (_, index) => textOf(index + 1))}
            selectedIndex={length - 1}
            onSelect={index => setStay(lasting(start, index + 1))}
            accessibilityLabel="stay-duration"
          />
        </View>
      )}
      <ScrollView>
        <RumoraNewCustomDatePicker minDate={minDate} range={{ start, until }} onSelectDate={selectDay} />
      </ScrollView>
      <BottomBar>
        <RumoraButton
          caption={t('common.selectDate')}
          onPress={() => onSuccess({ checkinDate: start, checkoutDate: end, duration: length })}
          accessibilityLabel="select-date-button"
        />
      </BottomBar>
    </>
  )
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', padding: Layout.baseMargin },
  end: { flex: 1 },
  checkOut: { paddingLeft: Layout.baseMargin, borderLeftWidth: 1, borderColor: Colors.lightGray },
  quiet: { color: Colors.dimgray },
  duration: { marginHorizontal: Layout.baseMargin, marginBottom: Layout.smallMargin },
})
