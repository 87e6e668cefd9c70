import { StyleSheet, View } from 'react-native'

import { useLocale } from '@/core/texts/i18n'
import { monthName, type Day } from '@/core/time/day'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'

interface HeaderItem {
  text: string
  onPress?: () => void
  accessibilityLabel?: string
}

interface DatepickerHeaderProps {
  left?: HeaderItem | false
  right?: HeaderItem | false
}

export function DatepickerHeader({ left, right }: DatepickerHeaderProps) {
  return (
    <View style={styles.line}>
      {[left, right].map((item, index) =>
        item ? (
          <RumoraPressable
            key={index}
            {...generateTestLabel(item.accessibilityLabel)}
            onPress={item.onPress}
            disabled={!item.onPress}
            style={styles.item}
          >
            <RumoraText size={16}>{item.text}</RumoraText>
          </RumoraPressable>
        ) : (
          <View key={index} />
        ),
      )}
    </View>
  )
}

interface SelectionLineProps {
  startDate?: Day
  untilDate?: Day
  placeHolderStart?: string
  placeHolderUntil?: string
}

/** Shows the first and the last selected day. */
export function SelectionLine({ startDate, untilDate, placeHolderStart, placeHolderUntil }: SelectionLineProps) {
  const locale = useLocale()
  const textOf = (day: Day) => `${monthName(day, locale).slice(0, 3)} ${day.slice(6)} ${day.slice(0, 4)}`
  return (
    <View aria-live="polite" style={styles.line}>
      <RumoraText size={18} bold style={styles.day}>
        {startDate ? textOf(startDate) : placeHolderStart}
      </RumoraText>
      <RumoraText size={28} style={styles.slash}>
        /
      </RumoraText>
      <RumoraText size={18} bold style={[styles.day, styles.until]}>
        {untilDate ? textOf(untilDate) : placeHolderUntil}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: Layout.controlHeight,
    paddingHorizontal: Layout.baseMargin,
  },
  item: { justifyContent: 'center', height: Layout.controlHeight },
  day: { flex: 1 },
  until: { textAlign: 'right' },
  slash: { color: Colors.dimgray },
})
