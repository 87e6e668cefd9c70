import { NavigationService, type ScreenProps } from '@/core/navigation'

import { BankQuestion } from './BankQuestion'
import { CardPaymentResult } from './CardPaymentResult'

/** The page on which a bank asks whether the guest wants to pay. Opened without it, it tells what has become of that. */
export default function VeritransWebView({ route }: ScreenProps<'veritransWebView'>) {
  const { title, bidGenId, bank } = route.params
  if (!bank) return <CardPaymentResult title={title} bidGenId={bidGenId} />

  function tellOpener(isDone: boolean) {
    if (isDone) bank?.handleNavigationStateChange()
    bank?.onClose?.()
  }
  return (
    <BankQuestion
      title={title}
      address={bank.webViewURL}
      close={() => NavigationService.close(route.key)}
      onLeave={tellOpener}
    />
  )
}
