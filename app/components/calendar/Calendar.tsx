import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { useLocale } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { monthName, WEEKDAYS, type Day } from '@/core/time/day'
import { useClock } from '@/core/time/useClock'

import { RumoraList } from '../lists/RumoraList'
import { Colors } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import type { DayColors } from './Day'
import { Month, monthHeight } from './Month'
import { getMonthStack, type MonthText, type OpenDays } from './monthGrid'
import type { DayRange } from './selectDay'

/** The common props of `RangeDatepicker` and `SingleDatepicker`. */
export interface DatepickerProps extends OpenDays, Partial<DayColors> {
  /** The first month in the list, by default the current one. */
  initialMonth?: MonthText
  /** The list opens at the month of this day. The default is the selected day. */
  openAt?: Day
  /** The number of months in the list. */
  maxMonth?: number
  /** The headings of the columns, from Sunday to Saturday. */
  dayHeadings?: string[]
  /** Shown in a banner above the days. */
  infoText?: string
  infoStyle?: StyleProp<TextStyle>
  infoContainerStyle?: StyleProp<ViewStyle>
}

interface CalendarProps extends DatepickerProps {
  /** Lists the months from the latest to the earliest. */
  isHistorical?: boolean
  range?: DayRange
  titleSize?: 16 | 18
  onSelectDate: (day: Day) => void
}

/** A scrolling list of months in which days can be selected. */
export function Calendar({
  initialMonth,
  openAt,
  maxMonth = 12,
  isHistorical = false,
  dayHeadings,
  infoText = '',
  infoStyle,
  infoContainerStyle,
  minDate,
  maxDate,
  availableDates,
  ignoreMinDate,
  selectedBackgroundColor = 'green',
  selectedTextColor = 'white',
  todayColor = 'green',
  range,
  titleSize = 16,
  onSelectDate,
}: CalendarProps) {
  const locale = useLocale()
  const today = useClock(clock.today)
  const months = getMonthStack(initialMonth || today.slice(0, 6), maxMonth, isHistorical)
  const [firstShown] = useState(() => months.indexOf((openAt ?? range?.start ?? '').slice(0, 6)))
  const heights = months.map(month => monthHeight(month, titleSize))

  const latest = useRef(onSelectDate)
  useEffect(() => {
    latest.current = onSelectDate
  })
  // Always the same function, so that a tap only renders those days again whose appearance changes.
  const selectDate = (day: Day) => latest.current(day)

  return (
    <View style={styles.calendar}>
      {infoText !== '' && (
        <View style={[styles.info, infoContainerStyle]}>
          <RumoraText style={[styles.infoText, infoStyle]}>{infoText}</RumoraText>
        </View>
      )}
      <View style={styles.headings}>
        {(dayHeadings ?? WEEKDAYS[locale].map(name => name.slice(0, 1))).map((heading, index) => (
          <RumoraText key={index} size={12} style={styles.heading}>
            {heading}
          </RumoraText>
        ))}
      </View>
      <RumoraList
        data={months}
        initialScrollIndex={Math.max(0, firstShown)}
        getItemLayout={(_, index) => ({
          index,
          length: heights[index] ?? 0,
          offset: heights.slice(0, index).reduce((sum, height) => sum + height, 0),
        })}
        renderRow={({ item: month }) => (
          <Month
            month={month}
            title={`${monthName(`${month}01`, locale)} ${month.slice(0, 4)}`}
            titleSize={titleSize}
            today={today}
            openDays={{ minDate, maxDate, availableDates, ignoreMinDate }}
            range={range}
            dayProps={{ selectedBackgroundColor, selectedTextColor, todayColor }}
            onSelectDate={selectDate}
          />
        )}
        initialListSize={2}
        pageSize={1}
        batchPeriod={50}
        windowSize={2}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  calendar: { flex: 1 },
  info: {
    alignSelf: 'flex-end',
    marginRight: 20,
    paddingHorizontal: 20,
    paddingVertical: 5,
    borderRadius: 20,
    backgroundColor: 'green',
  },
  infoText: { color: Colors.white, fontSize: 13 },
  headings: { flexDirection: 'row', borderBottomWidth: 1, borderColor: Colors.lightGray },
  heading: { width: '14.28%', paddingVertical: 7, textAlign: 'center', color: Colors.dimgray },
})
