import type { ComponentProps, ReactNode, Ref } from 'react'
import { StyleSheet } from 'react-native'

import { FormFrame, type FormFrameHandle } from '@/components/fields/FormFrame'
import { Layout } from '@/components/looks/StyleConstants'

import { CheckoutScreen } from '../order/CheckoutScreen'
import { PayNowTerms } from './PayNowTerms'

interface PayNowPageProps extends ComponentProps<typeof PayNowTerms> {
  title: string
  onBack?: () => unknown
  isBusy: boolean
  /** The `frame` of `useForm`, for screens with form fields. */
  frame?: Ref<FormFrameHandle>
  /** The fields and notes of the payment method. */
  children?: ReactNode
}

/**
 * The layout of the last screen before a payment: the order, the payment method, the terms and the button "Pay Now".
 */
export const PayNowPage = ({ title, onBack, isBusy, frame, children, ...terms }: PayNowPageProps) => (
  <CheckoutScreen title={title} step="payment" onBack={onBack} isBusy={isBusy}>
    <FormFrame handle={frame} extendsToBottom style={styles.content}>
      {children}
      <PayNowTerms {...terms} />
    </FormFrame>
  </CheckoutScreen>
)

const styles = StyleSheet.create({
  content: { gap: Layout.baseMargin, padding: Layout.baseMargin, paddingBottom: Layout.hugeMargin },
})
