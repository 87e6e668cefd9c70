import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Icon, type IconName } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'

interface ListRowProps {
  icon?: IconName
  text: ReactNode
  /** Whether the row is selected. Undefined for a row that cannot be selected, such as an action. */
  isChosen?: boolean
  disabled?: boolean
  onPress: () => void
  accessibilityLabel?: string
}

/** The `getItemLayout` of a list whose rows are all a `ListRow`. With it, the list can scroll to rows not drawn yet. */
export const listRowLayout = (_: unknown, index: number) => ({
  index,
  length: Layout.controlHeight,
  offset: Layout.controlHeight * index,
})

/** A row in a list of choices or actions. */
export function ListRow({ icon, text, isChosen, disabled, onPress, accessibilityLabel }: ListRowProps) {
  return (
    <RumoraPressable
      style={styles.row}
      onPress={onPress}
      role={isChosen === undefined ? 'button' : 'radio'}
      aria-checked={isChosen}
      disabled={disabled}
      {...generateTestLabel(accessibilityLabel)}
    >
      {icon && <Icon name={icon} size={Layout.tinyIconSize} color={Colors.dimgray} />}
      <RumoraText
        size={16}
        numberOfLines={1}
        style={[styles.text, isChosen && styles.chosen, disabled && styles.disabled]}
      >
        {text}
      </RumoraText>
      {isChosen && <Icon name="checkmark" size={Layout.tinyIconSize} color={Colors.rumoraRed} />}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: Layout.controlHeight,
    paddingHorizontal: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  text: { flex: 1 },
  chosen: { color: Colors.rumoraDarkred },
  disabled: { color: Colors.dimgray },
})
