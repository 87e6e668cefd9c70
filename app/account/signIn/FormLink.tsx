import { StyleSheet } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/looks/StyleConstants'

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
