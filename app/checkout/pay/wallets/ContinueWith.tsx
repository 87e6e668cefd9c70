import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

import { PaymentSection, TimeToPay } from '../PaymentSection'
import type { PaymentPageState } from '../usePaymentPage'

interface ContinueWithProps {
  /** The wallet's name on the button. */
  name: string
  onPress: () => unknown
  /** The state of the payment page, for a countdown to the deadline. */
  page?: PaymentPageState
}

/** The button that opens the web page of a wallet. */
export function ContinueWith({ name, onPress, page }: ContinueWithProps) {
  const t = useTexts()
  return (
    <PaymentSection text={t('webWallet.continueTrans')}>
      <RumoraButton
        caption={`${t('webWallet.payWith')} ${name}`}
        onPress={onPress}
        style={styles.button}
        accessibilityLabel="pay-button"
      />
      {page && <TimeToPay page={page} text={t('webWallet.timeLeft')} />}
    </PaymentSection>
  )
}

const styles = StyleSheet.create({
  button: { marginVertical: Layout.smallMargin },
})
