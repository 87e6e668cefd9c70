import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

interface RumoraStepIndicatorProps {
  labels: string[]
  completedStep?: number
}

/** A row of steps. Completed steps are coloured. */
export function RumoraStepIndicator({ labels, completedStep = 0 }: RumoraStepIndicatorProps) {
  return (
    <View
      role="progressbar"
      aria-label={labels.join(', ')}
      aria-valuemin={0}
      aria-valuemax={labels.length}
      aria-valuenow={completedStep}
      style={styles.steps}
    >
      {labels.map((label, index) => {
        const isDone = index < completedStep
        return (
          <View key={label} style={styles.step}>
            {index > 0 && <View style={[styles.separator, isDone && styles.done]} />}
            <View style={[styles.marker, isDone && styles.done]}>
              <Icon name="checkmark" size={Layout.tinyIconSize} color={Colors.white} />
            </View>
            <RumoraText style={styles.label}>{label}</RumoraText>
          </View>
        )
      })}
    </View>
  )
}

const MARKER = 30
const UNDONE = '#aaaaaa'

const styles = StyleSheet.create({
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: Layout.tinyMargin },
  // The line between a marker and the previous one.
  separator: {
    position: 'absolute',
    top: MARKER / 2 - 1,
    right: '50%',
    width: '100%',
    height: 2,
    backgroundColor: UNDONE,
  },
  marker: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
    backgroundColor: UNDONE,
  },
  done: { backgroundColor: Colors.rumoraRed },
  label: { fontSize: 13, lineHeight: 20, textAlign: 'center' },
})
