import { useEffect, useRef, useState } from 'react'

import { requestCheckBooking } from '@/bookings/actions'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

import { showPaidStay } from './paidStay'

/**
 * Looks whether the money for a bid has come: when a page wants to know, and before it says that the time is over.
 * Whoever has paid is led on.
 */
export function useTimeLimit(
  routeKey: string,
  bidGenId: string,
  onTimeLimit: () => unknown = NavigationService.goBack,
) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const [isChecking, setIsChecking] = useState(false)
  const isOpen = useRef(true)
  const hasAsked = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => void (isOpen.current = false)
  }, [])

  async function check(): Promise<boolean> {
    const result = await dispatch(requestCheckBooking(bidGenId))
    if (result.status === 'failed' || !isOpen.current) return false
    // Whoever has gone on meanwhile is not called back.
    if (NavigationService.isInFront(routeKey)) await dispatch(showPaidStay(result.data))
    return true
  }

  /** The same under a cover. */
  async function ask() {
    setIsChecking(true)
    const isPaid = await check()
    if (isOpen.current) setIsChecking(false)
    return isPaid
  }

  async function handleTimeOut() {
    if (hasAsked.current) return
    hasAsked.current = true
    if ((await ask()) || !isOpen.current) return
    askUser({
      title: t('paymentPage.timeLimit.title'),
      message: t('paymentPage.timeLimit.desc'),
      buttons: [{ text: t('paymentPage.timeLimit.btn'), onPress: onTimeLimit }],
      isDismissible: false,
    })
  }

  return { check, ask, isChecking, handleTimeOut }
}
