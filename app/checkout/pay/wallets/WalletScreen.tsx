import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { withOrder } from '../../order/withOrder'
import { AccountNote, Attention } from '../Attention'
import { PayNowPage } from '../PayNowPage'
import { transactionOf, usePayNow } from '../usePayNow'
import { wallets } from './wallets'

/** The last screen before a payment with GoPay or ShopeePay. */
function WalletScreen({ route }: ScreenProps<'goPay' | 'shopeePay'>) {
  const t = useTexts()
  const { type, name, detail } = wallets[route.name]
  const { pay, isPaying } = usePayNow(({ genId = '' }) =>
    NavigationService.navigate(detail, { bidGenId: genId, from: 'checkout' }),
  )
  const payNow = () => pay(offer => ({ transData: transactionOf(offer, type), paymentType: type }))

  return (
    <PayNowPage title={name} onPayNow={payNow} isBusy={isPaying} isUntitled hasOwnTerms={type === 'shopeepay'}>
      <Attention>{t(`${type}.ensure`)}</Attention>
      <AccountNote />
    </PayNowPage>
  )
}

export default withOrder(WalletScreen)
