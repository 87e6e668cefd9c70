import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

interface PasswordEyeProps {
  isVisible: boolean
  onChange: (isVisible: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** The button that shows or hides a password. */
export function PasswordEye({ isVisible, onChange, style }: PasswordEyeProps) {
  const t = useTexts()
  return (
    <RumoraPressable
      {...generateTestLabel('password-eye')}
      style={[styles.eye, style]}
      onPress={() => onChange(!isVisible)}
      aria-label={t(isVisible ? 'password.hide' : 'password.show')}
    >
      <Icon name={isVisible ? 'eye-outline' : 'eye-off-outline'} size={Layout.tinyIconSize} color={Colors.dimgray} />
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  eye: { alignItems: 'center', justifyContent: 'center', width: Layout.touchSize, height: Layout.touchSize },
})
