import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Icon, type IconName } from '@/components/Icon'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

const PIN = 'location-outline'

interface PhotoPillProps {
  /** A location pin by default; null for no icon. */
  icon?: IconName | null
  text?: string
  isSmall?: boolean
  style?: StyleProp<ViewStyle>
}

/** A small rounded label on a photo, such as the area of the home. */
export function PhotoPill({ icon = PIN, text, isSmall, style }: PhotoPillProps) {
  if (!text && icon !== PIN) return null
  return (
    <View style={[styles.pill, isSmall && styles.small, style]}>
      {icon && <Icon name={icon} size={15} />}
      <RumoraText size={isSmall ? 10 : 12} numberOfLines={1} style={styles.text}>
        {text}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    maxWidth: '90%',
    height: 25,
    paddingLeft: Layout.tinyMargin,
    paddingRight: Layout.smallMargin,
    borderRadius: Layout.largeRadius,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  small: { height: 20 },
  text: { flexShrink: 1 },
})
