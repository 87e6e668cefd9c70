import { StyleSheet } from 'react-native'

import { RumoraRadioButton } from '@/components/fields/RumoraRadioButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'

interface RadioRowProps {
  label: string
  selected: boolean
  onSelect: () => void
  /** Whether a thin line stands below the row. */
  isParted?: boolean
  accessibilityLabel: string
}

export function RadioRow({ label, selected, onSelect, isParted = false, accessibilityLabel }: RadioRowProps) {
  return (
    <RumoraRadioButton
      label={label}
      position="right"
      selected={selected}
      onChange={onSelect}
      style={[styles.row, isParted && styles.parted]}
      accessibilityLabel={accessibilityLabel}
    />
  )
}

const styles = StyleSheet.create({
  row: { height: Layout.controlHeight, margin: 0, paddingHorizontal: Layout.baseMargin },
  parted: { borderBottomWidth: 1, borderColor: Colors.lightGray },
})
