import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { NO_REPLY, OFFER_OVER, requestCheckBooking } from '@/bookings/actions'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { useIsForeground } from '@/components/useIsForeground'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

import { showPaidStay } from './paidStay'
import { useCover } from './useCover'

/** Money needs a moment: so often, with so many milliseconds between, a page looks for it when the guest comes back. */
const LOOKS = 4
const BETWEEN_LOOKS = 5000

interface TimeLimitOptions {
  /** Of the screen's route. */
  routeKey: string
  bidGenId: string
  /** Leads on when the time to pay is over. */
  onTimeLimit?: () => unknown
  /** While the screen looks for the money by itself. */
  isFollowed?: boolean
}

/**
 * Looks whether the money for a bid has come: when a page wants to know, when the guest comes back from where he pays, and
 * before the page says that the time is over. Whoever has paid is led on.
 */
export function useTimeLimit({
  routeKey,
  bidGenId,
  onTimeLimit = NavigationService.goBack,
  isFollowed = false,
}: TimeLimitOptions) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const { isBusy: isChecking, cover } = useCover()
  const [isOver, setIsOver] = useState(false)
  const hasAsked = useRef(false)
  const isLeading = useRef(false)
  // Whoever has gone on meanwhile is not called back.
  const isSeen = () => NavigationService.isInFront(routeKey)

  async function check(): Promise<'paid' | 'unpaid' | 'unknown' | 'over'> {
    const result = await dispatch(requestCheckBooking(bidGenId))
    if (result.status === 'failed') {
      if (result.errorCode === NO_REPLY) return 'unknown'
      if (result.errorCode !== OFFER_OVER) return 'unpaid'
      setIsOver(true)
      return 'over'
    }
    if (isSeen() && !isLeading.current) {
      isLeading.current = true
      await dispatch(showPaidStay(result.data))
      isLeading.current = false
    }
    return 'paid'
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
        buttons: [{ text: t('paymentPage.timeLimit.btn'), onPress: () => void leave() }],
        isDismissible: false,
      })
    })
  }

  /** Money that was sent in time may have come while the question stood there. */
  function leave() {
    hasAsked.current = false
    return ask(onTimeLimit)
  }

  const isForeground = useIsForeground()
  const isHere = useIsFocused() && isForeground && !isFollowed
  const wasAway = useRef(false)
  const lookAgain = useEffectEvent(async (signal: AbortSignal) => {
    for (let looks = 1; !signal.aborted && isSeen(); looks++) {
      if ((await check()) !== 'unpaid' || looks === LOOKS) return
      await new Promise(resolve => setTimeout(resolve, BETWEEN_LOOKS))
    }
  })
  useEffect(() => {
    const isBack = isHere && wasAway.current
    wasAway.current = !isHere
    if (!isBack) return
    const visit = new AbortController()
    void lookAgain(visit.signal)
    return () => visit.abort()
  }, [isHere])

  return { ask, isChecking, isOver, handleTimeOut }
}
