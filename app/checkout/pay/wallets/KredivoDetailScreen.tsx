import { useEffect, useRef, useState } from 'react'

import { LatestRun } from '@/core/http/latestRun'
import { brandPathOf, pageOf } from '@/core/links/link'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import type { Bid } from '@/stays/shared/bid'
import { paymentMethods } from '@/stays/shared/paymentMethods'

import { HeaderOrderDetailFunc } from '../../order/HeaderOrderDetailFunc'
import { openMyBookings } from '../../order/paidStay'
import { followPayment } from '../followPayment'
import { openPaymentPage } from '../openPaymentPage'
import { PaymentPage } from '../PaymentPage'
import { PaymentAmount } from '../PaymentSection'
import { useCover } from '../useCover'
import { useLeftPayment } from '../useLeftPayment'
import { useMethodFee } from '../useMethodFee'
import { usePaymentPage } from '../usePaymentPage'
import { ContinueWith } from './ContinueWith'

const title = paymentMethods.kredivo.brands[0].name.toUpperCase()

/** Opens Kredivo's web page for the payment, and then waits until the payment arrives. */
export default function KredivoDetailScreen({ route }: ScreenProps<'kredivoDetail'>) {
  const dispatch = useAppDispatch()
  /** Whether the guest has finished at Kredivo, so that only the payment still has to arrive. */
  const [isWaiting, setIsWaiting] = useState(false)
  const { isBusy, cover } = useCover()
  const waiting = useRef(new LatestRun())
  const page = usePaymentPage({
    routeKey: route.key,
    ...route.params,
    type: 'kredivo',
    isPollingItself: isWaiting,
  })
  useMethodFee('kredivo')
  useLeftPayment(route.params.bidGenId)
  useEffect(() => {
    const runs = waiting.current
    return () => runs.cancel()
  }, [])

  async function closePage() {
    setIsWaiting(true)
    await NavigationService.waitFor('goBack')
    if (!NavigationService.isInFront(route.key)) NavigationService.goBack()
    const signal = waiting.current.start()
    if (page.bid) await dispatch(followPayment(page.bid, () => !signal.aborted, true))
    // The page of the stay can lead back to this screen, which then checks for the payment by itself.
    setIsWaiting(false)
  }

  /**
   * When the guest has finished, Kredivo opens a page of Rumora's website: the one that waits for the payment, or the
   * list of orders.
   */
  function follow(url: string) {
    const path = brandPathOf(url) ?? ''
    if (path.includes('payment/waiting')) {
      if (pageOf(url)?.searchParams.get('tr_status') === 'cancel') openMyBookings()
      else void cover(closePage)
    } else if (path.includes('user/myorder')) openMyBookings()
  }

  const pay = ({ payment }: Bid) =>
    openPaymentPage({
      title,
      webViewURL: payment?.paymentData?.redirect_url,
      onNavigate: follow,
    })

  return (
    <PaymentPage title={title} page={page} isBusy={isBusy} mayBePaid>
      {bid => (
        <>
          <ContinueWith name={title} onPress={() => pay(bid)} page={isWaiting ? undefined : page} />
          <PaymentAmount page={page} />
          <HeaderOrderDetailFunc />
        </>
      )}
    </PaymentPage>
  )
}
