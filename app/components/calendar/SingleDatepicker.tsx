import { StyleSheet, View } from 'react-native'

import { useTexts } from '@/core/texts/i18n'
import type { Day } from '@/core/time/day'

import { Calendar, type DatepickerProps } from './Calendar'
import { DatepickerHeader } from './DatepickerHeader'

export interface SingleDatepickerProps extends DatepickerProps {
  selectedDate?: Day
  showClose?: boolean
  onSelect?: (day: Day) => void
  /** Called when "Close" is pressed, and after a day has been selected. */
  onClose?: () => void
}

export function SingleDatepicker({
  selectedDate,
  showClose = true,
  onSelect,
  onClose,
  ...calendar
}: SingleDatepickerProps) {
  const t = useTexts()
  return (
    <View style={styles.picker}>
      {showClose && (
        <DatepickerHeader left={{ text: t('common.Close'), onPress: onClose, accessibilityLabel: 'close-button' }} />
      )}
      <Calendar
        {...calendar}
        range={{ start: selectedDate }}
        titleSize={18}
        onSelectDate={day => {
          onSelect?.(day)
          onClose?.()
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  picker: { flex: 1 },
})
