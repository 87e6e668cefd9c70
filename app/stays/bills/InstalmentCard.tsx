import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import type { BookingView } from '../bookingView'
import { CardRule, CardTitle, StayCard } from '../components/StayCard'
import { PaymentSimulation } from '../shared/PaymentSimulation'

interface InstalmentCardProps {
  plan: NonNullable<BookingView['installmentData']>
  onPay: (id: string) => void
}

/** The monthly payments of a stay, each with its status. */
export function InstalmentCard({ plan, onPay }: InstalmentCardProps) {
  const t = useTexts()
  return (
    <StayCard>
      <CardTitle icon="calculator-outline" text={t('myBookings.instSchedule')} />
      <CardRule />
      <InstalmentNotes />
      <PaymentSimulation installmentData={plan} showDetail isShow handlePaymentInstallment={onPay} />
    </StayCard>
  )
}

/** The rules for late payments. */
export function InstalmentNotes() {
  const t = useTexts()
  return (
    <View style={styles.notes}>
      <RumoraText style={styles.note}>{t('myBookings.instPen')}</RumoraText>
      <RumoraText style={styles.note}>{t('myBookings.instRights')}</RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  notes: { gap: Layout.smallMargin, marginBottom: Layout.smallMargin },
  note: { fontSize: 13, lineHeight: 20 },
})
