/*
 * Draws the amount and the countdown from the state that a payment page hands in. It keeps no
 * state of its own: Timer gets the deadline, and its end goes straight to the handler of the page,
 * which decides what follows.
 */
import { StyleSheet, View } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { Timer } from '@/components/Timer'
import { Money } from '@/core/money'
import { useTexts } from '@/core/texts/i18n'

import type { PaymentPageState } from '../usePaymentPage'

/** What has to be paid, and until when. */
export function AmountDue({ page }: { page: PaymentPageState }) {
  const t = useTexts()
  // Any screen that shows this must pass the whole page state, since amount, deadline and handler
  // have to belong to the same bid.
  return (
    <View style={styles.section}>
      <RumoraText style={styles.centred}>{t('ovo.mustPaid')}</RumoraText>
      <RumoraText {...generateTestLabel('payment-amount')} size={28} bold style={styles.centred}>
        {Money.format(page.amount)}
      </RumoraText>
      <RumoraText style={styles.quiet}>{t('ovo.timeLeft')}</RumoraText>
      <Timer expiredTime={page.deadline} onTimeOut={page.handleTimeOut} />
    </View>
  )
}

const styles = StyleSheet.create({
  section: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    paddingVertical: Layout.largeMargin,
    borderTopWidth: 10,
    borderColor: Colors.lightGray,
  },
  centred: { textAlign: 'center' },
  quiet: { textAlign: 'center', color: Colors.dimgray },
})
