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
  /** Whether a line separates it from the section above. */
  isApart?: boolean
  children?: ReactNode
}

/** A centred part of a page that waits for a payment. */
export const PaymentSection = ({ text, isApart = false, children }: PaymentSectionProps) => (
  <View style={[styles.section, isApart && styles.apart]}>
    {text && <RumoraText style={styles.centred}>{text}</RumoraText>}
    {children}
  </View>
)

/** An amount in rupiah, also when the guest has chosen another currency. */
export const Amount = ({ amount }: { amount: number }) => (
  <RumoraText {...generateTestLabel('payment-amount')} size={28} bold style={styles.amount}>
    {Money.format(amount)}
  </RumoraText>
)

interface TimeToPayProps {
  page: PaymentPageState
  /** Text above the time that is left. */
  text: string
}

export const TimeToPay = ({ page, text }: TimeToPayProps) => (
  <>
    <RumoraText style={styles.quiet}>{text}</RumoraText>
    <Timer expiredTime={page.deadline} onTimeOut={page.handleTimeOut} />
  </>
)

/** The amount to pay. */
export function PaymentAmount({ page }: { page: PaymentPageState }) {
  const t = useTexts()
  return (
    <>
      <PaymentSection text={t('ovo.mustPaid')} isApart>
        <Amount amount={page.amount} />
      </PaymentSection>
      <Divider size="tiny" color={Colors.lightGray} />
    </>
  )
}

const styles = StyleSheet.create({
  section: { gap: Layout.smallMargin, padding: Layout.baseMargin, paddingVertical: Layout.largeMargin },
  apart: { borderTopWidth: 1, borderColor: Colors.lightGray },
  centred: { textAlign: 'center' },
  quiet: { textAlign: 'center', color: Colors.dimgray },
  amount: { textAlign: 'center', color: Colors.rumoraRed },
})
