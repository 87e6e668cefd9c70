import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/RumoraButton'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { wordColors } from '@/components/wordColors'
import { formatExactPrice } from '@/core/money'
import { useAppSelector } from '@/core/state/redux'
import { getSelectedCurrency } from '@/core/state/selectors'
import { useTexts } from '@/core/texts/i18n'

import { openBillPage } from '../bills/openBillPage'
import type { Deposit } from '../types'

interface CheckInDepositsProps {
  deposits: Deposit[]
  /** Called when the payment page is closed, paid or not. */
  onLeave: () => void
}

/** The deposits of a stay. */
export function CheckInDeposits({ deposits, onLeave }: CheckInDepositsProps) {
  const currency = useAppSelector(state => getSelectedCurrency(state.appReducer))
  return deposits
    .filter(({ type }) => type === 'deposit')
    .map(deposit => (
      <View key={deposit._id} style={styles.row}>
        <RumoraText size={16} bold style={styles.amount}>
          {formatExactPrice(deposit.amount, currency)}
        </RumoraText>
        <DepositState deposit={deposit} onLeave={onLeave} />
      </View>
    ))
}

function DepositState({ deposit: { _id, status }, onLeave }: { deposit: Deposit; onLeave: () => void }) {
  const t = useTexts()
  switch (status) {
    case 'confirmed':
    case 'received':
      return (
        <RumoraText bold style={styles.done}>
          {t('checkIn.paid')}
        </RumoraText>
      )
    case 'refunded':
      return (
        <RumoraText bold style={styles.done}>
          {t('stay.deposit.refunded')}
        </RumoraText>
      )
    case 'needConfirm':
      return (
        <RumoraText bold style={styles.waiting}>
          {t('checkIn.waitingConfirmation')}
        </RumoraText>
      )
    case 'pending':
      return (
        <RumoraText bold style={styles.waiting}>
          {t('stay.deposit.pending')}
        </RumoraText>
      )
    case 'needPayment':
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
    default:
      return null
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: Layout.controlHeight },
  amount: { color: Colors.rumoraDarkred },
  done: { color: wordColors.green },
  waiting: { fontStyle: 'italic', color: wordColors.orange },
  pay: { width: 80, height: 35 },
})
