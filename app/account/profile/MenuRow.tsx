import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'

interface MenuRowProps {
  icon?: number
  title: string
  /** Whether an arrow shows that the row opens a page. */
  hasArrow?: boolean
  isRed?: boolean
  onPress: () => unknown
  accessibilityLabel?: string
}

export function MenuRow({ icon, title, hasArrow, isRed = false, onPress, accessibilityLabel }: MenuRowProps) {
  return (
    <RumoraPressable style={styles.row} onPress={onPress} {...generateTestLabel(accessibilityLabel)}>
      {icon && <RumoraImage source={icon} style={styles.icon} />}
      <RumoraText size={14} bold={isRed} numberOfLines={2} style={[styles.title, isRed && styles.red]}>
        {title}
      </RumoraText>
      {hasArrow && <Icon name="chevron-forward" size={Layout.tinyIconSize} color={Colors.dimgray} />}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.baseMargin,
    height: 55,
    paddingHorizontal: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  icon: { width: 25, height: 25 },
  title: { flex: 1 },
  red: { color: Colors.rumoraDarkred },
})
