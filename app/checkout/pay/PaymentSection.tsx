import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Divider } from '@/components/Divider'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { Timer } from '@/components/Timer'
import { Money } from '@/core/money'
import { useTexts } from '@/core/texts/i18n'

import type { PaymentPageState } from './usePaymentPage'

interface PaymentSectionProps {
  text?: string
  hasTopBorder?: boolean
  children?: ReactNode
}

/** A section with centred text, for screens that wait for a payment. */
export const PaymentSection = ({ text, hasTopBorder = false, children }: PaymentSectionProps) => (
  <View style={[styles.section, hasTopBorder && styles.topBorder]}>
    {text && <RumoraText style={styles.centred}>{text}</RumoraText>}
    {children}
  </View>
)

/** An amount in rupiah, whatever currency the guest has chosen. */
export const Amount = ({ amount }: { amount: number }) => (
  <RumoraText {...generateTestLabel('payment-amount')} size={28} bold style={styles.amount}>
    {Money.format(amount)}
  </RumoraText>
)

interface TimeToPayProps {
  page: PaymentPageState
  /** The text above the countdown. */
  text: string
}

export const TimeToPay = ({ page, text }: TimeToPayProps) => (
  <>
    <RumoraText style={styles.quiet}>{text}</RumoraText>
    <Timer expiredTime={page.deadline} onTimeOut={page.handleTimeOut} />
  </>
)

export function PaymentAmount({ page }: { page: PaymentPageState }) {
  const t = useTexts()
  return (
    <>
      <PaymentSection text={t('ovo.mustPaid')} hasTopBorder>
        <Amount amount={page.amount} />
      </PaymentSection>
      <Divider size="tiny" color={Colors.lightGray} />
    </>
  )
}

const styles = StyleSheet.create({
  section: { gap: Layout.smallMargin, padding: Layout.baseMargin, paddingVertical: Layout.largeMargin },
  topBorder: { borderTopWidth: 1, borderColor: Colors.lightGray },
  centred: { textAlign: 'center' },
  quiet: { textAlign: 'center', color: Colors.dimgray },
  amount: { textAlign: 'center', color: Colors.rumoraRed },
})
