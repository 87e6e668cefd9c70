import { StyleSheet, View } from 'react-native'

import { FontAwesomeIcon } from './FontAwesomeIcon'
import { generateTestLabel } from './generateTestLabel'
import { RumoraPressable } from './RumoraPressable'
import { RumoraText } from './RumoraText'
import { Colors, Layout } from './StyleConstants'

interface RumoraNumberCounterProps {
  value?: number
  minCount?: number
  maxCount?: number
  onChange: (count: number) => void
}

/** Steps a small count up and down, from the value that its owner holds. */
export function RumoraNumberCounter({ value = 1, minCount = 1, maxCount = 99, onChange }: RumoraNumberCounterProps) {
  const shown = value || 1
  const count = Math.max(minCount, Math.min(shown, maxCount))
  const isLowest = count <= minCount

  return (
    <View style={styles.row}>
      <RumoraPressable
        {...generateTestLabel('minus-button')}
        aria-label="-1"
        disabled={isLowest}
        onPress={() => onChange(count - 1)}
        hitSlop={Layout.smallMargin}
        style={[styles.button, isLowest && styles.lowest]}
      >
        <FontAwesomeIcon name="minus" size={12} color={isLowest ? Colors.lightGray : Colors.black} />
      </RumoraPressable>
      <RumoraText size={18} bold aria-live="polite" style={styles.value}>
        {shown}
      </RumoraText>
      <RumoraPressable
        {...generateTestLabel('plus-button')}
        aria-label="+1"
        disabled={count >= maxCount}
        onPress={() => onChange(count + 1)}
        hitSlop={Layout.smallMargin}
        style={styles.button}
      >
        <FontAwesomeIcon name="plus" size={12} color={Colors.black} />
      </RumoraPressable>
    </View>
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
  lowest: { borderColor: Colors.lightGray },
  value: { minWidth: 45, textAlign: 'center' },
})
