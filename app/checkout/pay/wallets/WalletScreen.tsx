import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { paymentMethods } from '@/stays/shared/paymentMethods'

import { withOrder } from '../../order/withOrder'
import { AccountNote, Attention } from '../Attention'
import { PayNowPage } from '../PayNowPage'
import { transactionOf, usePayNow } from '../usePayNow'
import { opensApp, walletAt, walletText, type WalletRoute } from './wallets'

/** The last screen before a payment with a wallet that opens its own app or a web page. */
function WalletScreen({ route }: ScreenProps<WalletRoute>) {
  const t = useTexts()
  const type = walletAt[route.name]
  const { brands, waitingPage, hasOwnTerms } = paymentMethods[type]
  const { pay, isPaying } = usePayNow(({ genId = '' }) =>
    NavigationService.navigate(waitingPage, { bidGenId: genId, from: 'checkout' }),
  )
  const payNow = () => pay(offer => ({ transData: transactionOf(offer, type), paymentType: type }))

  return (
    <PayNowPage title={brands[0].name} onPayNow={payNow} isBusy={isPaying} isUntitled hasOwnTerms={hasOwnTerms}>
      {opensApp(type) && <Attention>{t(walletText(type, 'ensure'))}</Attention>}
      <AccountNote />
    </PayNowPage>
  )
}

export default withOrder(WalletScreen)
