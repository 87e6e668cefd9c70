import { NavigationService } from '@/core/navigation'
import { paymentMethods } from '@/stays/shared/paymentMethods'

import { withOrder } from '../../order/withOrder'
import { AccountNote } from '../Attention'
import { PayNowPage } from '../PayNowPage'
import { transactionOf, usePayNow } from '../usePayNow'

const [{ name }] = paymentMethods.dana.brands

/** The last screen before a payment with DANA. */
function DanaScreen() {
  const { pay, isPaying } = usePayNow(({ genId = '' }) =>
    NavigationService.navigate('danaDetail', { bidGenId: genId, from: 'checkout' }),
  )
  const payNow = () => pay(offer => ({ transData: transactionOf(offer, 'dana'), paymentType: 'dana' }))
  return (
    <PayNowPage title={name} onPayNow={payNow} isBusy={isPaying} isUntitled>
      <AccountNote />
    </PayNowPage>
  )
}

export default withOrder(DanaScreen)
