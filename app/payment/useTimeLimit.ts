import { useEffect, useEffectEvent, useRef } from 'react'

import { NO_REPLY, requestCheckBooking } from '@/bookings/actions'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { useIsForeground } from '@/components/useIsForeground'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

import { showPaidStay } from './paidStay'
import { useCover } from './useCover'

/**
 * Looks whether the money for a bid has come: when a page wants to know, when the guest comes back from his bank's app,
 * and before the page says that the time is over. Whoever has paid is led on.
 */
export function useTimeLimit(
  routeKey: string,
  bidGenId: string,
  onTimeLimit: () => unknown = NavigationService.goBack,
) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const { isBusy: isChecking, cover } = useCover()
  const hasAsked = useRef(false)
  // Whoever has gone on meanwhile is not called back.
  const isSeen = () => NavigationService.isInFront(routeKey)

  /** Gives "" when the guest has paid, else why he is still here. */
  async function check(): Promise<'' | 'unpaid' | 'unknown'> {
    const result = await dispatch(requestCheckBooking(bidGenId))
    if (result.status === 'failed') return result.errorCode === NO_REPLY ? 'unknown' : 'unpaid'
    if (isSeen()) await dispatch(showPaidStay(result.data))
    return ''
  }

  /** The same under a cover; `onUnpaid` follows only when it is certain. */
  const ask = (onUnpaid: () => unknown) =>
    cover(async () => {
      const answer = await check()
      if (!isSeen()) return
      if (answer === 'unpaid') onUnpaid()
      if (answer === 'unknown') DropdownHolder.alert('error', '', t('alert.errorOccurred.checkConnection'))
    })

  async function handleTimeOut() {
    if (hasAsked.current) return
    await ask(() => {
      hasAsked.current = true
      askUser({
        title: t('paymentPage.timeLimit.title'),
        message: t('paymentPage.timeLimit.desc'),
        buttons: [{ text: t('paymentPage.timeLimit.btn'), onPress: onTimeLimit }],
        isDismissible: false,
      })
    })
  }

  const isForeground = useIsForeground()
  const wasAway = useRef(false)
  const lookAgain = useEffectEvent(() => {
    if (isSeen()) void check()
  })
  useEffect(() => {
    if (isForeground && wasAway.current) lookAgain()
    wasAway.current = !isForeground
  }, [isForeground])

  return { ask, isChecking, handleTimeOut }
}
