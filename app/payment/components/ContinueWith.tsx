import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/RumoraButton'
import { RumoraText } from '@/components/RumoraText'
import { Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

interface ContinueWithProps {
  /** As it stands on the button. */
  name: string
  onPress: () => unknown
}

/** Leads to the page that takes the money. */
export function ContinueWith({ name, onPress }: ContinueWithProps) {
  const t = useTexts()
  return (
    <View style={styles.section}>
      <RumoraText style={styles.centred}>{t('dana.continueTrans')}</RumoraText>
      <RumoraButton caption={`${t('dana.payWith')} ${name}`} onPress={onPress} accessibilityLabel="pay-button" />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: Layout.baseMargin, padding: Layout.baseMargin, paddingVertical: Layout.largeMargin },
  centred: { textAlign: 'center' },
})
