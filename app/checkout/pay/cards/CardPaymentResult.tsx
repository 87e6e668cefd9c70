import { useEffect, useState } from 'react'

import { FailureView } from '@/components/FailureView'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'
import { RumoraScreen } from '@/components/RumoraScreen'
import { useHardwareBack } from '@/components/useHardwareBack'
import { useAppDispatch, type AppThunk } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { readBid } from '../../actions'
import { followPayment } from '../followPayment'
import { openMyBookings, openStay, showPaidStay } from '../paidStay'
import { askWhenSettled, cardTransactionOf, hasPaid } from './gateway'

interface CardPaymentResultProps {
  title: string
  bidGenId: string
}

/** Waits until a card payment is confirmed, and shows the order. */
export function CardPaymentResult({ title, bidGenId }: CardPaymentResultProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [tries, setTries] = useState(1)
  const [hasFailed, setHasFailed] = useState(false)

  useEffect(() => {
    const visit = new AbortController()
    const isOpen = () => !visit.signal.aborted
    dispatch(showResult(bidGenId, isOpen)).catch(() => isOpen() && setHasFailed(true))
    return () => visit.abort()
  }, [tries, bidGenId, dispatch])

  function retry() {
    setHasFailed(false)
    setTries(tries + 1)
  }

  useHardwareBack(() => {
    openMyBookings()
    return true
  })

  return (
    <RumoraScreen
      header={<RumoraHeader title={title} renderLeftItem={() => <RumoraNavigationButton onPress={openMyBookings} />} />}
      isBusy={!hasFailed}
    >
      {hasFailed && <FailureView reason={t('alert.errorOccurred.checkConnection')} onRetry={retry} />}
    </RumoraScreen>
  )
}

/** Fails when the bid cannot be read. */
const showResult =
  (bidGenId: string, isOpen: () => boolean): AppThunk<Promise<void>> =>
  async dispatch => {
    const bid = await dispatch(readBid(bidGenId, true))
    if (!isOpen()) return
    if (!bid) return openMyBookings()
    if (bid.payment?.status === 'confirmed') return dispatch(showPaidStay(bid))
    const transactionId = cardTransactionOf(bid)
    if (transactionId && hasPaid(await askWhenSettled(transactionId))) return dispatch(followPayment(bid, isOpen))
    if (isOpen()) await openStay(bid)
  }
