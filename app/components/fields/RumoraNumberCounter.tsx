import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { FontAwesomeIcon } from '../FontAwesomeIcon'
import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'

interface RumoraNumberCounterProps {
  value?: number
  minCount?: number
  maxCount?: number
  onChange: (count: number) => void
}

/** A number with buttons to decrease and increase it. */
export function RumoraNumberCounter({ value = 1, minCount = 1, maxCount = 99, onChange }: RumoraNumberCounterProps) {
  const shown = value || minCount
  const count = Math.max(minCount, Math.min(shown, maxCount))

  return (
    <View style={styles.row}>
      <StepButton name="minus" disabled={count <= minCount} onPress={() => onChange(count - 1)} />
      <RumoraText size={18} bold aria-live="polite" style={styles.value}>
        {shown}
      </RumoraText>
      <StepButton name="plus" disabled={count >= maxCount} onPress={() => onChange(count + 1)} />
    </View>
  )
}

interface StepButtonProps {
  name: 'minus' | 'plus'
  disabled: boolean
  onPress: () => void
}

function StepButton({ name, disabled, onPress }: StepButtonProps) {
  const isAtStart = disabled && name === 'minus'
  return (
    <RumoraPressable
      {...generateTestLabel(`${name}-button`)}
      aria-label={name === 'plus' ? '+1' : '-1'}
      disabled={disabled}
      onPress={onPress}
      hitSlop={Layout.smallMargin}
      style={[styles.button, isAtStart && styles.atStart]}
    >
      <FontAwesomeIcon name={name} size={12} color={isAtStart ? Colors.lightGray : Colors.black} />
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 35,
    height: 35,
    borderWidth: 0.6,
    borderRadius: Layout.mediumRadius,
    borderColor: Colors.gray,
  },
  atStart: { borderColor: Colors.lightGray },
  value: { minWidth: 45, textAlign: 'center' },
})
