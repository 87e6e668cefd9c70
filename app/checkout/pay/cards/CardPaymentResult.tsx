import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { FailureView } from '@/components/FailureView'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { useHardwareBack } from '@/components/useHardwareBack'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { pageOf } from '@/core/links/link'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, type AppThunk } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { askWhenSettled, cardTransactionOf, hasPaid, mayStillPay } from '../../cardGateway'
import { openMyBookings, openStay, showPaidStay } from '../../order/paidStay'
import { requestBidForBookNow } from '../../order/readBid'
import { standingOf } from '../../order/standing'
import { followPayment } from '../followPayment'
import { BankConfirmation } from './BankConfirmation'
import { showRefusal } from './showRefusal'

interface CardPaymentResultProps {
  title?: string
  bidGenId: string
}

/**
 * Continues a card payment after a reload, or after the guest has left the bank's page. Opens the stay if the payment
 * has succeeded, the bank's page if the guest still has to confirm the payment, and otherwise the payment methods.
 */
export function CardPaymentResult({ title, bidGenId }: CardPaymentResultProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  /** Whether the guest has left the bank's page, which then does not open again by itself. */
  const [isAfterBank, setIsAfterBank] = useState(false)
  const [bankUrl, setBankUrl] = useState<string>()
  const [hasFailed, setHasFailed] = useState(false)

  // The page of the stay can lead back to this screen, which then has to check the payment again.
  const isChecking = useIsFocused() && !bankUrl && !hasFailed
  useEffect(() => {
    if (!isChecking) return
    const visit = new AbortController()
    const isOpen = () => !visit.signal.aborted
    dispatch(continuePayment(bidGenId, isOpen, isAfterBank)).then(
      url => isOpen() && setBankUrl(url),
      () => isOpen() && setHasFailed(true),
    )
    return () => visit.abort()
  }, [isChecking, isAfterBank, bidGenId, dispatch])

  function leaveBank() {
    setBankUrl(undefined)
    setIsAfterBank(true)
  }

  useHardwareBack(() => {
    if (bankUrl) leaveBank()
    else openMyBookings()
    return true
  })

  const name = title ?? t('common.creditCard')
  if (bankUrl) return <BankConfirmation title={name} url={bankUrl} close={leaveBank} onBack={leaveBank} />
  return (
    <RumoraScreen
      header={<RumoraHeader title={name} renderLeftItem={() => <RumoraNavigationButton onPress={openMyBookings} />} />}
    >
      {hasFailed ? (
        <FailureView reason={DEFAULT_ERROR_MESSAGE} onRetry={() => setHasFailed(false)} />
      ) : (
        <CustomActivityIndicator />
      )}
    </RumoraScreen>
  )
}

/**
 * Checks the payment, and opens the stay or the payment methods. If the guest still has to confirm the payment, returns
 * the URL of the bank's page instead. Throws if the status of the payment is unknown.
 */
const continuePayment =
  (bidGenId: string, isOpen: () => boolean, isAfterBank: boolean): AppThunk<Promise<string | undefined>> =>
  async dispatch => {
    const reading = await dispatch(requestBidForBookNow(bidGenId, true))
    if (reading.status === 'failed') throw new Error(reading.reason)
    const { data: bid } = reading
    if (!isOpen()) return undefined
    if (!bid) {
      openMyBookings()
      return undefined
    }
    if (bid.payment?.status === 'confirmed') {
      await dispatch(showPaidStay(bid))
      return undefined
    }
    const transactionId = cardTransactionOf(bid)
    const status = transactionId ? await askWhenSettled(transactionId) : undefined
    if (transactionId && !status) throw new Error('The gateway does not answer')
    if (hasPaid(status)) {
      await dispatch(followPayment(bid, isOpen))
      return undefined
    }
    if (!isOpen()) return undefined
    if (!status || standingOf(bid).at === 'over') {
      await openStay(bid)
      return undefined
    }
    const url = pageOf(bid.payment?.paymentData?.redirect_url ?? '')?.href
    if (mayStillPay(status) && !isAfterBank && url) return url
    if (!mayStillPay(status)) showRefusal(status)
    await NavigationService.waitFor('replace')
    if (isOpen()) NavigationService.replace('payment', { screen: 'paymentScreen', params: { bidGenId } })
    return undefined
  }
