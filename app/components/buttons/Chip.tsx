import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { RumoraPressable } from './RumoraPressable'

interface ChipProps {
  text: string
  /** A small label after the text. */
  badge?: string
  isOn: boolean
  /** Fills the chip with red while it is selected. */
  isFilled?: boolean
  /** Use "radio" when only one chip of a group can be selected. */
  role?: 'checkbox' | 'radio'
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  accessibilityLabel: string
}

/** A rounded label. With `onPress`, users can select it. */
export function Chip({
  text,
  badge,
  isOn,
  isFilled = false,
  role = 'checkbox',
  onPress,
  style,
  accessibilityLabel,
}: ChipProps) {
  return (
    <RumoraPressable
      style={[styles.chip, isOn && styles.on, isOn && isFilled && styles.filled, style]}
      onPress={onPress}
      disabled={!onPress}
      role={role}
      aria-checked={isOn}
      hitSlop={Layout.tinyMargin}
      {...generateTestLabel(accessibilityLabel)}
    >
      <RumoraText numberOfLines={1} style={isOn ? (isFilled ? styles.onRed : styles.onText) : styles.text}>
        {text}
      </RumoraText>
      {badge && (
        <RumoraText size={10} bold style={styles.onText}>
          {badge}
        </RumoraText>
      )}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: 35,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.transparent,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.lightergray,
  },
  on: { borderColor: Colors.rumoraRed, backgroundColor: Colors.rumoraBackgroundRed },
  filled: { backgroundColor: Colors.rumoraRed },
  text: { color: Colors.rumoraDarkgray },
  onText: { color: Colors.rumoraDarkred },
  onRed: { color: Colors.white },
})
