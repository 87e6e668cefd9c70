import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FailureView } from '@/components/FailureView'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { PageScroll } from '@/components/screens/PageScroll'
import { useTexts } from '@/core/texts/i18n'
import type { Bid } from '@/stays/shared/bid'

import type { PaymentPageState } from './usePaymentPage'

interface PaymentPageProps {
  title: string
  page: PaymentPageState
  /** Whether to show a spinner although the bid is loaded. */
  isBusy?: boolean
  /**
   * Whether the bid may have been paid before it expired. If so, the message for an expired bid says where to check.
   */
  mayBePaid?: boolean
  /** Whether the content is a form, which scrolls by itself. */
  isForm?: boolean
  children: (bid: Bid) => ReactNode
}

/** The layout of all screens that wait for a payment. Shows the bid, or the reason why it cannot be paid. */
export function PaymentPage({ title, page, isBusy = false, mayBePaid, isForm = false, children }: PaymentPageProps) {
  const { bid, reason, isLoading, isChecking, retry, handleBack } = page
  const backButton = () => <RumoraNavigationButton onPress={handleBack} />
  return (
    <RumoraScreen
      header={<RumoraHeader title={title} renderLeftItem={backButton} />}
      extendsToBottom
      isBusy={isLoading || isChecking || isBusy}
    >
      {bid && (isForm ? children(bid) : <PageScroll keyboardShouldPersistTaps="handled">{children(bid)}</PageScroll>)}
      {reason && <FailureView reason={reason} onRetry={retry} />}
      {!isLoading && !bid && !reason && <ExpiredOffer mayBePaid={mayBePaid} />}
    </RumoraScreen>
  )
}

/** The message that replaces the payment details of an expired offer. */
function ExpiredOffer({ mayBePaid = false }: { mayBePaid?: boolean }) {
  const t = useTexts()
  const lines = mayBePaid
    ? [t('ovo.expPaid'), t('paymentPage.otherOffer'), t('common.or'), t('ovo.checkMyBooking')]
    : [t('paymentPage.offerExp'), t('paymentPage.otherOffer')]
  return (
    <View style={styles.expired}>
      {lines.map(line => (
        <RumoraText key={line} size={16} style={styles.line}>
          {line}
        </RumoraText>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  expired: { flex: 1, justifyContent: 'center', gap: Layout.smallMargin, padding: Layout.hugeMargin },
  line: { textAlign: 'center' },
})
