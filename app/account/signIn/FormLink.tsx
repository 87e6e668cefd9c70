import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

interface FormLinkProps {
  text: string
  onPress: () => unknown
  bold?: boolean
  disabled?: boolean
  accessibilityLabel?: string
}

/** A link below a form, such as "Forgot password?". */
export function FormLink({ text, onPress, bold, disabled, accessibilityLabel }: FormLinkProps) {
  return (
    <RumoraPressable
      onPress={onPress}
      disabled={disabled}
      style={styles.link}
      {...generateTestLabel(accessibilityLabel)}
    >
      <RumoraText size={14} bold={bold} style={{ color: disabled ? Colors.dimgray : Colors.rumoraDarkred }}>
        {text}
      </RumoraText>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({ link: { justifyContent: 'center', minHeight: Layout.controlHeight } })
