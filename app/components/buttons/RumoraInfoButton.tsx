import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { generateTestLabel } from '../generateTestLabel'
import { Icon } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraPressable } from './RumoraPressable'

interface RumoraInfoButtonProps {
  'aria-label': string
  onPress?: () => void
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
  accessibilityLabel: string
}

/** An info icon that can be pressed for an explanation of the text next to it. */
export const RumoraInfoButton = ({
  size = Layout.smallIconSize,
  color = Colors.dimgray,
  style,
  accessibilityLabel,
  ...press
}: RumoraInfoButtonProps) => (
  <RumoraPressable {...generateTestLabel(accessibilityLabel)} {...press} hitSlop={12} style={[styles.button, style]}>
    <Icon name="information-circle-outline" size={size} color={color} />
  </RumoraPressable>
)

const styles = StyleSheet.create({
  button: { marginHorizontal: Layout.tinyMargin },
})
