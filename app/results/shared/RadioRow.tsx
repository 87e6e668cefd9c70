import { StyleSheet } from 'react-native'

import { RumoraRadioButton } from '@/components/fields/RumoraRadioButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'

interface RadioRowProps {
  label: string
  selected: boolean
  onSelect: () => void
  hasDivider?: boolean
  accessibilityLabel: string
}

export function RadioRow({ label, selected, onSelect, hasDivider = false, accessibilityLabel }: RadioRowProps) {
  return (
    <RumoraRadioButton
      label={label}
      position="right"
      selected={selected}
      onChange={onSelect}
      style={[styles.row, hasDivider && styles.divided]}
      accessibilityLabel={accessibilityLabel}
    />
  )
}

const styles = StyleSheet.create({
  row: { height: Layout.controlHeight, margin: 0, paddingHorizontal: Layout.baseMargin },
  divided: { borderBottomWidth: 1, borderColor: Colors.lightGray },
})
