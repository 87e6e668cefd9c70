import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { Picture } from '@/platform/picture'

interface PropertyTypeTabProps {
  /** The name of an icon, or an image asset. */
  icon: IconName | number
  name: string
  isOn: boolean
  onPress: () => void
  accessibilityLabel: string
}

/** A type of home to search for, underlined while it is selected. */
export function PropertyTypeTab({ icon, name, isOn, onPress, accessibilityLabel }: PropertyTypeTabProps) {
  const color = isOn ? Colors.rumoraRed : Colors.dimgray
  return (
    <RumoraPressable
      role="checkbox"
      aria-checked={isOn}
      onPress={onPress}
      style={styles.type}
      {...generateTestLabel(accessibilityLabel)}
    >
      <View style={styles.icon}>
        {typeof icon === 'string' ? (
          <Icon name={icon} size={Layout.smallIconSize} color={color} />
        ) : (
          <Picture source={icon} tintColor={color} style={styles.icon} />
        )}
      </View>
      <RumoraText size={12} numberOfLines={1} style={[styles.name, isOn && styles.nameOn]}>
        {name}
      </RumoraText>
      {isOn && <View style={styles.line} />}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  type: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.tinyMargin,
    minWidth: 65,
    height: 60,
    paddingHorizontal: Layout.tinyMargin,
  },
  icon: { justifyContent: 'center', width: Layout.smallIconSize, height: Layout.smallIconSize },
  name: { color: Colors.dimgray, textTransform: 'capitalize' },
  nameOn: { color: Colors.rumoraDarkred },
  line: {
    position: 'absolute',
    right: Layout.smallMargin,
    bottom: 0,
    left: Layout.smallMargin,
    height: 2,
    borderRadius: 1,
    backgroundColor: Colors.rumoraRed,
  },
})
