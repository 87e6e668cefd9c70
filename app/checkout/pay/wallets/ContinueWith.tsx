import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/RumoraButton'
import { Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

import { PaymentSection } from '../PaymentSection'

interface ContinueWithProps {
  /** As it stands on the button. */
  name: string
  onPress: () => unknown
  /** Stands over it. */
  title?: string
}

/** Leads to the page that takes the money. */
export function ContinueWith({ name, onPress, title }: ContinueWithProps) {
  const t = useTexts()
  return (
    <PaymentSection title={title} text={t('dana.continueTrans')}>
      <RumoraButton
        caption={`${t('dana.payWith')} ${name}`}
        onPress={onPress}
        style={styles.button}
        accessibilityLabel="pay-button"
      />
    </PaymentSection>
  )
}

const styles = StyleSheet.create({
  button: { marginTop: Layout.smallMargin },
})
