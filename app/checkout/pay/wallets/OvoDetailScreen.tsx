import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { paymentMethods } from '@/stays/shared/paymentMethods'

import { HeaderOrderDetailFunc } from '../../order/HeaderOrderDetailFunc'
import { PaymentPage } from '../PaymentPage'
import { PaymentAmount, PaymentSection, TimeToPay } from '../PaymentSection'
import { useCover } from '../useCover'
import { usePaymentPage } from '../usePaymentPage'
import { closeOvoPayment } from './closeOvoPayment'

const [{ name }] = paymentMethods.ovo.brands

/** Waits for the payment while the guest confirms it in the OVO app. */
export default function OvoDetailScreen({ route }: ScreenProps<'ovoDetail'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { bidGenId, from } = route.params
  const { isBusy, cover } = useCover()
  const page = usePaymentPage({
    routeKey: route.key,
    bidGenId,
    from,
    type: 'ovo',
    leave: from && (() => cover(() => dispatch(closeOvoPayment(bidGenId)))),
  })
  return (
    <PaymentPage title={name} page={page} isBusy={isBusy} mayBePaid>
      {() => (
        <>
          <PaymentSection text={t('ovo.pleaseCheck')}>
            <TimeToPay page={page} text={t('ovo.timeLeft')} />
          </PaymentSection>
          <PaymentAmount page={page} />
          <HeaderOrderDetailFunc />
        </>
      )}
    </PaymentPage>
  )
}
