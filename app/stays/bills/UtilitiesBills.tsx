import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { formatPrice } from '@/core/money'
import { NavigationService } from '@/core/navigation'
import { useCurrency } from '@/core/state/currency'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { formatDayShort } from '@/core/time/day'

import { CardFailure } from '../components/CardFailure'
import { CardRule, CardTitle, StayCard } from '../components/StayCard'
import type { BookingBill } from '../types'
import { useRequest } from '../useRequest'
import { requestUtilitiesAndBillsData } from './billActions'
import { openBillPage } from './openBillPage'

/** The bills that a resident pays in addition to the rent. */
export function UtilitiesBills({ bookingId }: { bookingId: string }) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const { result: bills, reload } = useRequest(() => dispatch(requestUtilitiesAndBillsData(bookingId)))
  const [isPaying, setIsPaying] = useState(false)

  function handleClosed() {
    setIsPaying(false)
    reload()
  }
  function pay({ note, link }: BookingBill) {
    const page = { title: note, onSuccess: () => void NavigationService.goBack(), onClose: handleClosed }
    if (openBillPage('payment/rpm', link, page)) setIsPaying(true)
  }

  if (isPaying || (bills?.status === 'success' && bills.data.length === 0)) return null
  if (!bills)
    return (
      <StayCard style={styles.card}>
        <ActivityIndicator color={Colors.rumoraRed} aria-label={t('common.pleaseWait')} />
      </StayCard>
    )
  return (
    <StayCard style={styles.card}>
      <CardTitle icon="receipt-outline" text={t('myBookings.utilitiesAndBills')} />
      <CardRule style={styles.rule} />
      {bills.status === 'failed' ? (
        <CardFailure reason={bills.reason} onRetry={reload} />
      ) : (
        <View style={styles.bills}>
          {bills.data.map(bill => (
            <Bill key={bill._id} bill={bill} onPay={() => pay(bill)} />
          ))}
        </View>
      )}
    </StayCard>
  )
}

function Bill({ bill, onPay }: { bill: BookingBill; onPay: () => void }) {
  const t = useTexts()
  const currency = useCurrency()
  const { _id, note, totalAmount, dueDate } = bill
  return (
    <View style={styles.bill}>
      <RumoraText bold>{note}</RumoraText>
      <View style={styles.due}>
        <RumoraText size={16} bold style={styles.amount}>
          {formatPrice(totalAmount, currency)}
        </RumoraText>
        {dueDate && <RumoraText bold>{t('stay.due', { date: formatDayShort(dueDate) })}</RumoraText>}
      </View>
      <RumoraButton
        type="bordered"
        caption={t('myBookings.payNow')}
        onPress={onPay}
        style={styles.pay}
        accessibilityLabel={`pay-bill-${_id}`}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.rumoraBackgroundRed, boxShadow: undefined },
  rule: { backgroundColor: 'rgba(183, 59, 59, 0.2)' },
  bills: { gap: Layout.smallMargin },
  bill: {
    gap: Layout.tinyMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.pink,
  },
  due: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  amount: { color: Colors.rumoraDarkred },
  pay: { marginTop: Layout.smallMargin, backgroundColor: Colors.white },
})
