import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'

interface RumoraRadioButtonProps {
  selected?: boolean
  /** Called on every press, even if the button is already selected. */
  onChange?: () => void
  label?: string
  /** Whether the circle is to the left or to the right of the label. */
  position?: 'left' | 'right'
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
  accessibilityLabel?: string
}

/** The circle of a radio button, without a label. */
export const RadioRing = ({ selected }: { selected: boolean }) => (
  <View style={[styles.ring, selected && styles.selected]}>{selected && <View style={styles.dot} />}</View>
)

export function RumoraRadioButton({
  selected = false,
  onChange,
  label,
  position = 'left',
  style,
  labelStyle,
  accessibilityLabel,
}: RumoraRadioButtonProps) {
  const ring = <RadioRing selected={selected} />
  return (
    <RumoraPressable
      {...generateTestLabel(accessibilityLabel)}
      role="radio"
      aria-checked={selected}
      onPress={onChange}
      hitSlop={12}
      style={[styles.row, style]}
    >
      {position === 'left' && ring}
      <RumoraText style={[position === 'left' ? styles.label : styles.wide, labelStyle]}>{label}</RumoraText>
      {position === 'right' && ring}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', margin: Layout.smallMargin },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderWidth: 2,
    borderRadius: 9,
    borderColor: Colors.gray,
  },
  selected: { borderColor: Colors.rumoraRed },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.rumoraRed },
  label: { flexShrink: 1, marginLeft: Layout.tinyMargin },
  wide: { flex: 1 },
})
