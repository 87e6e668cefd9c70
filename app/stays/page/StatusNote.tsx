import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import type { BookingStatusValue } from '../status'

const notes = {
  pending: 'myBookings.waitOwnerConf',
  needConfirmation: 'myBookings.waitPaymentConf',
  needPayment: 'myBookings.pendingPayment',
  rejected: 'myBookings.transRejected',
  expired: 'myBookings.transExp',
} as const

/** Explains what is missing before a stay is booked, or why it was not booked. */
export function StatusNote({ status }: { status: Exclude<BookingStatusValue, 'approved'> }) {
  const t = useTexts()
  return (
    <View style={styles.box}>
      <RumoraText bold style={styles.text}>
        {t(notes[status])}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { padding: Layout.baseMargin, borderRadius: Layout.mediumRadius, backgroundColor: '#FDEFDD' },
  text: { textAlign: 'center', color: Colors.rumoraDarkgray },
})
