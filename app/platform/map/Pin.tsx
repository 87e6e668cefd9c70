import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import picture from '@/images/mapmarker.svg'
import { Picture } from '@/platform/picture'

interface PinProps {
  title: string
  /** The position of the pin's tip on the map, in points. */
  left: number
  top: number
  /** Whether the pin is enlarged and has its title in a bubble above it. */
  isOpen: boolean
  onPress: () => void
  accessibilityLabel: string
}

export function Pin({ title, left, top, isOpen, onPress, accessibilityLabel }: PinProps) {
  return (
    <View style={[styles.tip, { left, top }, isOpen && styles.front]}>
      {isOpen && title !== '' && (
        <>
          <RumoraText bold numberOfLines={1} style={styles.title}>
            {title}
          </RumoraText>
          <View style={styles.corner} />
        </>
      )}
      <RumoraPressable
        {...generateTestLabel(accessibilityLabel)}
        aria-label={title || accessibilityLabel}
        onPress={onPress}
        hitSlop={7}
      >
        <Picture source={picture} style={isOpen ? styles.openPin : styles.pin} />
      </RumoraPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  // Has no size, so that the tip of the pin is exactly at `left` and `top`.
  tip: { position: 'absolute', width: 0, height: 0, alignItems: 'center', justifyContent: 'flex-end' },
  front: { zIndex: 1 },
  pin: { width: 30, height: 40 },
  openPin: { width: 45, height: 60 },
  title: {
    flexShrink: 0,
    maxWidth: 250,
    paddingHorizontal: Layout.smallMargin,
    paddingVertical: Layout.tinyMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
    boxShadow: shadows.floating,
  },
  corner: {
    width: 10,
    height: 10,
    marginTop: -5,
    marginBottom: 5,
    backgroundColor: Colors.white,
    transform: 'rotate(45deg)',
  },
})
