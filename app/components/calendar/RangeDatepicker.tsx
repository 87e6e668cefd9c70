import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { useTexts } from '@/core/texts/i18n'
import type { Day } from '@/core/time/day'

import { BottomBar } from '../BottomBar'
import { RumoraButton } from '../buttons/RumoraButton'
import { Calendar, type DatepickerProps } from './Calendar'
import { DatepickerHeader, SelectionLine } from './DatepickerHeader'
import { selectDay, type DayRange } from './selectDay'

export interface RangeDatepickerProps extends DatepickerProps {
  /** The first day of the initial selection. If it is before `minDate`, nothing is selected. */
  startDate?: Day
  untilDate?: Day
  /** Lists the months from the latest to the earliest. */
  isHistorical?: boolean
  showClose?: boolean
  showReset?: boolean
  showSelectionInfo?: boolean
  showButton?: boolean
  placeHolderStart?: string
  placeHolderUntil?: string
  buttonColor?: string
  buttonContainerStyle?: StyleProp<ViewStyle>
  /** Called with the selected days whenever the user taps on a day. */
  onSelect?: (start?: Day, until?: Day) => void
  onConfirm?: (start?: Day, until?: Day) => void
  onClose?: () => void
}

/** A picker for the first and the last day of a stay. */
export function RangeDatepicker({
  startDate = '',
  untilDate,
  showClose = true,
  showReset = true,
  showSelectionInfo = true,
  showButton = true,
  placeHolderStart,
  placeHolderUntil,
  buttonColor = 'green',
  buttonContainerStyle,
  onSelect,
  onConfirm,
  onClose,
  ...calendar
}: RangeDatepickerProps) {
  const t = useTexts()
  const { minDate = '', availableDates } = calendar
  const [range, setRange] = useState<DayRange>(() =>
    startDate && startDate >= minDate ? { start: startDate, until: untilDate } : {},
  )

  function select(next: DayRange) {
    setRange(next)
    onSelect?.(next.start, next.until)
  }

  return (
    <View style={styles.picker}>
      <DatepickerHeader
        left={showClose && { text: t('common.Close'), onPress: onClose, accessibilityLabel: 'close-button' }}
        right={showReset && { text: t('common.Reset'), onPress: () => select({}), accessibilityLabel: 'reset-button' }}
      />
      {showSelectionInfo && (
        <SelectionLine
          startDate={range.start}
          untilDate={range.until}
          placeHolderStart={placeHolderStart ?? t('common.startDate')}
          placeHolderUntil={placeHolderUntil ?? t('common.untilDate')}
        />
      )}
      <Calendar {...calendar} range={range} onSelectDate={day => select(selectDay(range, day, availableDates))} />
      {showButton && (
        <BottomBar style={buttonContainerStyle}>
          <RumoraButton
            caption={t('common.selectDate')}
            onPress={() => onConfirm?.(range.start, range.until)}
            style={{ backgroundColor: buttonColor }}
            accessibilityLabel="select-date-button"
          />
        </BottomBar>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  picker: { flex: 1 },
})
