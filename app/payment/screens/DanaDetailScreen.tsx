/*
 * Sends the guest to DANA's page and afterwards asks for the bid until it shows a result. Closing
 * that page sets isWaiting, which swaps the content for the waiting text, tells usePaymentPage
 * that this screen follows the payment itself, and starts findBooking while the screen has focus.
 * The first bid that settles the matter goes to openStay. Losing focus or unmounting aborts the
 * search, and coming back starts a new one.
 */
import Ionicons from '@expo/vector-icons/Ionicons'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { isOfferOver } from '@/bookings/selectors'
import { requestBidForBookNow } from '@/checkout/actions'
import { HeaderOrderDetailFunc } from '@/checkout/shared/HeaderOrderDetailFunc'
import type { Bid } from '@/checkout/types'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch, type AppThunk } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { openAnotherTry } from '../anotherTry'
import { ContinueWith } from '../components/ContinueWith'
import { PaymentPage } from '../components/PaymentPage'
import { AmountDue } from '../components/PaymentSection'
import { openStay, paidStay } from '../paidStay'
import { openPaymentPage } from '../openPaymentPage'
import { leavePage, usePaymentPage } from '../usePaymentPage'
import { names } from '../wallets'

/** In milliseconds. */
const BETWEEN_QUESTIONS = 3000

/** Leads to DANA's page, and waits for the booking that the payment brings. */
export default function DanaDetailScreen({ route }: ScreenProps<'danaDetail'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { bidGenId, onClose } = route.params
  // Nothing sets it back, so the pay button does not return while this screen stays mounted.
  const [isWaiting, setIsWaiting] = useState(false)
  const page = usePaymentPage({
    routeKey: route.key,
    bidGenId,
    onBack: () => leavePage(route.key, onClose),
    // The bid is read inside the callback because page has no value yet while these options are
    // built.
    onTimeLimit: () => dispatch(openAnotherTry(page.bid)),
    isFollowed: isWaiting,
  })

  // Focus counts too, so a screen that lies under another one does not go on asking or move the
  // guest.
  const isLooking = useIsFocused() && isWaiting
  // As an effect event it sees the latest values without being a dependency, so a new render does
  // not restart the search.
  const look = useEffectEvent(async (signal: AbortSignal) => {
    const bid = await dispatch(findBooking(bidGenId, signal))
    if (bid) await openStay(paidStay(bid, bid.auto))
  })
  useEffect(() => {
    if (!isLooking) return
    const search = new AbortController()
    void look(search.signal)
    // This does not stop a request under way; findBooking drops its answer when it sees the
    // signal.
    return () => search.abort()
  }, [isLooking])

  const pay = ({ payment }: Bid) =>
    openPaymentPage({
      title: names.dana,
      webViewURL: payment?.paymentData?.checkout_url,
      autoTriggerOnClose: false,
      // Closing the page does not tell whether the guest has paid, so it only starts the search.
      onClose: () => setIsWaiting(true),
    })

  return (
    <PaymentPage title={names.dana} page={page} mayBePaid>
      {bid =>
        isWaiting ? (
          <Waiting />
        ) : (
          <>
            <HeaderOrderDetailFunc />
            <ContinueWith title={t('common.thankyou')} name={names.dana} onPress={() => pay(bid)} />
            <AmountDue page={page} />
          </>
        )
      }
    </PaymentPage>
  )
}

/** Reads the bid again and again until it has a booking, its money or its end; nothing when nobody waits any more. */
const findBooking =
  (bidGenId: string, signal: AbortSignal): AppThunk<Promise<Bid | undefined>> =>
  async dispatch => {
    for (;;) {
      // The pause comes before the question and the answer adds its own time: with replies of one
      // second, the questions go out at 3, 7 and 11 seconds.
      await new Promise(resolve => setTimeout(resolve, BETWEEN_QUESTIONS))
      if (signal.aborted) return undefined
      // A failed read counts as no news, so a short loss of connection does not end the wait.
      const bid = await dispatch(requestBidForBookNow(bidGenId, true)).catch(() => undefined)
      // Asked a second time because the guest may have left during the request; without it he
      // would be pulled to the stay from another screen.
      if (signal.aborted) return undefined
      // A host may take a day to answer somebody who has paid.
      if (bid && (bid.booking || bid.payment?.status === 'confirmed' || isOfferOver(bid))) return bid
    }
  }

function Waiting() {
  const t = useTexts()
  return (
    <View style={styles.waiting}>
      <RumoraText size={28} style={styles.centred}>
        {t('dana.pleaseWait')}
      </RumoraText>
      <RumoraText size={18} style={styles.centred}>
        {t('dana.checking')}
      </RumoraText>
      <RumoraText style={styles.quiet}>
        {t('dana.byPressing')} <Ionicons name="refresh" size={12} color={Colors.rumoraRed} />
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { gap: Layout.baseMargin, padding: Layout.hugeMargin, paddingTop: 120 },
  centred: { textAlign: 'center' },
  quiet: { textAlign: 'center', color: Colors.dimgray },
})
