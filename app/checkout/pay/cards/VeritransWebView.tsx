import { NavigationService, type ScreenProps } from '@/core/navigation'

import { BankConfirmation } from './BankConfirmation'
import { CardPaymentResult } from './CardPaymentResult'

/**
 * The bank's page on which the guest confirms a card payment. Without `bank`, the screen continues an earlier payment.
 */
export default function VeritransWebView({ route }: ScreenProps<'veritransWebView'>) {
  const { title, bidGenId, bank } = route.params
  if (!bank) return <CardPaymentResult title={title} bidGenId={bidGenId} />

  function handleLeave(isDone: boolean) {
    if (isDone) bank?.handleNavigationStateChange()
    bank?.onClose?.()
  }
  return (
    <BankConfirmation
      title={title}
      url={bank.webViewURL}
      close={() => NavigationService.close(route.key)}
      onLeave={handleLeave}
    />
  )
}
