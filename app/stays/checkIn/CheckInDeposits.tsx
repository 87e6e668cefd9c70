import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraText } from '@/components/RumoraText'
import { formatExactPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts, type PlainTextKey } from '@/core/texts/i18n'

import { openBillPage } from '../bills/openBillPage'
import type { Deposit } from '../types'

interface CheckInDepositsProps {
  deposits: Deposit[]
  /** Called when the payment page is closed, even if nothing was paid. */
  onLeave: () => void
}

/** The deposits for the check-in, each with its status or a button to pay it. */
export function CheckInDeposits({ deposits, onLeave }: CheckInDepositsProps) {
  const currency = useCurrency()
  return deposits
    .filter(({ type }) => type === 'deposit')
    .map(deposit => (
      <View key={deposit._id} style={styles.row}>
        <RumoraText size={16} bold style={styles.amount}>
          {formatExactPrice(deposit.amount, currency)}
        </RumoraText>
        <DepositStatus deposit={deposit} onLeave={onLeave} />
      </View>
    ))
}

/** The texts for deposits that have no payment button, by their status. */
const statusTexts: Record<string, { text: PlainTextKey; isWaiting?: boolean } | undefined> = {
  received: { text: 'checkIn.paid' },
  confirmed: { text: 'checkIn.paid' },
  refunded: { text: 'stay.deposit.refunded' },
  needConfirm: { text: 'checkIn.waitingConfirmation', isWaiting: true },
  pending: { text: 'stay.deposit.pending', isWaiting: true },
}

function DepositStatus({ deposit: { _id, status = '' }, onLeave }: { deposit: Deposit; onLeave: () => void }) {
  const t = useTexts()
  if (status === 'needPayment')
    return (
      <RumoraButton
        type="bordered"
        caption={t('checkIn.pay')}
        onPress={() => openBillPage('payment/deposit', _id, { title: t('checkIn.deposit'), onClose: onLeave })}
        hitSlop={Layout.tinyMargin}
        style={styles.pay}
        accessibilityLabel="pay-deposit"
      />
    )
  const { text, isWaiting } = statusTexts[status] ?? {}
  return (
    text && (
      <RumoraText bold style={isWaiting ? styles.waiting : styles.done}>
        {t(text)}
      </RumoraText>
    )
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: Layout.controlHeight },
  amount: { color: Colors.rumoraDarkred },
  done: { color: textColors.green },
  waiting: { fontStyle: 'italic', color: textColors.orange },
  pay: { minWidth: 80, height: 35 },
})
