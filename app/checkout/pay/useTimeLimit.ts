import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { useIsForeground } from '@/components/useIsForeground'
import { NO_ANSWER } from '@/core/http/ask'
import type { Result } from '@/core/http/result'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'
import { OFFER_OVER, requestCheckBooking } from '@/stays/actions'
import type { Bid } from '@/stays/shared/bid'

import { awaitPayment } from './awaitPayment'
import { showPaidStay } from './paidStay'
import { useCover } from './useCover'

/** How many times a page checks for the payment when the guest returns, since the money may take a moment. */
const LOOKS = 4

interface TimeLimitOptions {
  /** The key of the screen's route. */
  routeKey: string
  bidGenId: string
  /** Runs when the time to pay is over. */
  onTimeLimit: () => unknown
  /** Whether the screen itself checks for the payment. */
  isFollowed?: boolean
}

/**
 * Checks whether a bid is paid: when the guest opens the page, when the page asks, and before the time is over. Then it
 * opens the stay.
 */
export function useTimeLimit({ routeKey, bidGenId, onTimeLimit, isFollowed = false }: TimeLimitOptions) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const { isBusy: isChecking, cover } = useCover()
  const [isOver, setIsOver] = useState(false)
  /** Whether a question is open over the page. */
  const isAsking = useRef(false)
  const isLeading = useRef(false)
  // Does not navigate when the guest has opened another page meanwhile.
  const isSeen = () => NavigationService.isInFront(routeKey)

  /** Opens the stay when it is paid, and closes the page when it can no longer be paid. */
  async function follow(result: Result<Bid>) {
    if (result.status === 'failed') {
      if (result.errorCode === OFFER_OVER) setIsOver(true)
      return
    }
    if (!isSeen() || isLeading.current) return
    isLeading.current = true
    await dispatch(showPaidStay(result.data))
    isLeading.current = false
  }

  const tellNoReply = () => DropdownHolder.alert('error', '', t('alert.errorOccurred.checkConnection'))

  /** Checks for the payment while the page is covered. `onUnpaid` only runs when the order is certainly unpaid. */
  const ask = (onUnpaid: () => unknown, onNoReply: () => unknown = tellNoReply) =>
    cover(async () => {
      const result = await dispatch(requestCheckBooking(bidGenId))
      await follow(result)
      if (result.status === 'success' || result.errorCode === OFFER_OVER || !isSeen()) return
      if (result.errorCode === NO_ANSWER) onNoReply()
      else onUnpaid()
    })

  /** Asks a question that the guest must answer. */
  function put(title: string, message: string, answers: [text: string, next?: () => unknown][]) {
    isAsking.current = true
    const buttons = answers.map(([text, next]) => ({
      text,
      onPress() {
        isAsking.current = false
        next?.()
      },
    }))
    askUser({ title, message, buttons, isDismissible: false })
  }

  /** Checks once more for a payment that was made in time. Without a reply the guest can check again. */
  const makeSure = (onUnpaid: () => unknown): Promise<void> =>
    ask(onUnpaid, () =>
      put('', t('alert.errorOccurred.checkConnection'), [
        [t('common.Cancel')],
        [t('common.tryAgain'), () => makeSure(onUnpaid)],
      ]),
    )

  async function handleTimeOut() {
    if (isAsking.current) return
    await makeSure(() =>
      put(t('paymentPage.timeLimit.title'), t('paymentPage.timeLimit.desc'), [
        [t('paymentPage.timeLimit.btn'), () => makeSure(onTimeLimit)],
      ]),
    )
  }

  const isForeground = useIsForeground()
  const isHere = useIsFocused() && isForeground && !isFollowed
  const look = useEffectEvent((signal: AbortSignal) => {
    const wait = { isWanted: () => !signal.aborted && isSeen(), questions: LOOKS }
    void dispatch(awaitPayment(bidGenId, wait)).then(result => result && follow(result))
  })
  // Also checks when the page opens, because after a reload the payment may be complete.
  useEffect(() => {
    if (!isHere) return
    const visit = new AbortController()
    look(visit.signal)
    return () => visit.abort()
  }, [isHere])

  return { ask, isChecking, isOver, handleTimeOut }
}
