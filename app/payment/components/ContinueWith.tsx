/*
 * Draws an optional heading, a line of text and one button, and leaves the payment itself to the
 * caller through onPress.
 */
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/RumoraButton'
import { RumoraText } from '@/components/RumoraText'
import { Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

interface ContinueWithProps {
  /** As it stands on the button. */
  name: string
  /**
   * The result goes unused here, so the caller has to deal with a failure itself.
   */
  onPress: () => unknown
  /** Stands over it. */
  title?: string
}

/** Leads to the page that takes the money. */
export function ContinueWith({ name, onPress, title }: ContinueWithProps) {
  const t = useTexts()
  // The caption joins a translated text and the name with a space, while the accessibility label
  // stays the same for every way to pay.
  return (
    <View style={styles.section}>
      {title && (
        <RumoraText size={28} style={styles.centred}>
          {title}
        </RumoraText>
      )}
      <RumoraText style={styles.centred}>{t('dana.continueTrans')}</RumoraText>
      <RumoraButton caption={`${t('dana.payWith')} ${name}`} onPress={onPress} accessibilityLabel="pay-button" />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: Layout.baseMargin, padding: Layout.baseMargin, paddingVertical: Layout.largeMargin },
  centred: { textAlign: 'center' },
})
