import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { CheckoutScreen } from '@/checkout/shared/CheckoutScreen'
import { Layout } from '@/components/StyleConstants'

import { PayNowTerms } from './PayNowTerms'

interface PayNowPageProps {
  title: string
  onPayNow: () => unknown
  onBack?: () => unknown
  isBusy: boolean
  /** What this way to pay asks or tells. */
  children?: ReactNode
}

/** The last page before a payment: the order, what the way to pay needs, the rules and "Pay Now". */
export const PayNowPage = ({ title, onPayNow, onBack, isBusy, children }: PayNowPageProps) => (
  <CheckoutScreen title={title} step="payment" onBack={onBack} isBusy={isBusy}>
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {children}
      <PayNowTerms onPayNow={onPayNow} />
    </ScrollView>
  </CheckoutScreen>
)

const styles = StyleSheet.create({
  content: { gap: Layout.baseMargin, padding: Layout.baseMargin, paddingBottom: Layout.hugeMargin },
})
