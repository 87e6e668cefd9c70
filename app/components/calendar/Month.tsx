import { StyleSheet, View } from 'react-native'

import type { Day as DayText } from '@/core/time/day'

import { Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { Day, type DayColors } from './Day'
import { countWeeks, getDayStack, type DayRecord, type MonthText, type OpenDays } from './monthGrid'
import type { DayRange } from './selectDay'

interface MonthProps {
  month: MonthText
  /** Such as "January 2027". */
  title: string
  titleSize: 16 | 18
  today: DayText
  openDays: OpenDays
  range?: DayRange
  dayProps: DayColors
  onSelectDate: (day: DayText) => void
}

/** Returns the height of a month in the calendar. The list uses it to scroll to a month that is not rendered yet. */
export const monthHeight = (month: MonthText, titleSize: MonthProps['titleSize']) =>
  titleHeights[titleSize] + countWeeks(month) * Day.height

export function Month({ month, title, titleSize, today, openDays, range, dayProps, onSelectDate }: MonthProps) {
  return (
    <View>
      <RumoraText size={titleSize} bold style={[styles.title, { height: titleHeights[titleSize] }]}>
        {title}
      </RumoraText>
      {getDayStack(month, today, openDays, range).map((days, index) => (
        <DayRow key={index} days={days} month={title} today={today} dayProps={dayProps} onSelectDate={onSelectDate} />
      ))}
    </View>
  )
}

interface DayRowProps extends Pick<MonthProps, 'today' | 'dayProps' | 'onSelectDate'> {
  days: DayRecord[]
  month: string
}

function DayRow({ days, ...props }: DayRowProps) {
  return (
    <View style={styles.row}>
      {days.map((day, index) => (
        <Day key={index} day={day} {...props} />
      ))}
    </View>
  )
}

const titleHeights = { 16: 45, 18: 50 }

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: Layout.baseMargin,
    paddingTop: Layout.baseMargin,
    paddingBottom: Layout.smallMargin,
  },
  row: { flexDirection: 'row' },
})
