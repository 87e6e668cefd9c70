import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'

import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'

import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'

interface FieldMessageProps {
  /** "" when there is no error. */
  message: string
  style?: StyleProp<TextStyle>
}

/** The error message below a form field. */
export function FieldMessage({ message, style }: FieldMessageProps) {
  const t = useTexts()
  if (message === '') return null
  return (
    <RumoraText size={12} aria-live="polite" style={[styles.message, style]}>
      {reasonText(message, t)}
    </RumoraText>
  )
}

const styles = StyleSheet.create({
  message: { marginTop: Layout.tinyMargin, color: Colors.rumoraDarkred },
})
