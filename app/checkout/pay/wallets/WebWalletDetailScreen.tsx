import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import type { Bid } from '@/stays/shared/bid'
import { paymentMethods } from '@/stays/shared/paymentMethods'

import { HeaderOrderDetailFunc } from '../../order/HeaderOrderDetailFunc'
import { followBid } from '../followPayment'
import { openPaymentPage } from '../openPaymentPage'
import { PaymentPage } from '../PaymentPage'
import { PaymentAmount } from '../PaymentSection'
import { useLeftPayment } from '../useLeftPayment'
import { usePaymentPage } from '../usePaymentPage'
import { ContinueWith } from './ContinueWith'
import { walletAt, type WalletRoute, type WebWallet } from './wallets'

/** Opens the web page of a wallet for the payment, and then waits for the booking. */
export default function WebWalletDetailScreen({ route }: ScreenProps<WalletRoute<WebWallet>>) {
  const dispatch = useAppDispatch()
  const type = walletAt[route.name]
  const {
    brands: [{ name }],
    returnPath,
  } = paymentMethods[type]
  const { bidGenId } = route.params
  const [isWaiting, setIsWaiting] = useState(false)
  const page = usePaymentPage({ routeKey: route.key, ...route.params, type, isPollingItself: isWaiting })
  useLeftPayment(bidGenId)

  const { deadline } = page
  const isLooking = useIsFocused() && isWaiting
  useEffect(() => {
    if (!isLooking) return
    const search = new AbortController()
    // Stops waiting after a minute, so that a guest who has cancelled the payment can try again.
    void dispatch(followBid(bidGenId, () => !search.signal.aborted, deadline)).then(
      () => search.signal.aborted || setIsWaiting(false),
    )
    return () => search.abort()
  }, [isLooking, bidGenId, deadline, dispatch])

  const pay = ({ payment }: Bid) =>
    openPaymentPage({
      title: name,
      webViewURL: payment?.paymentData?.checkout_url,
      returnPath,
      onReturn: () => setIsWaiting(true),
    })

  return (
    <PaymentPage title={name} page={page} mayBePaid>
      {bid =>
        isWaiting ? (
          <StillChecking />
        ) : (
          <>
            <ContinueWith name={name} onPress={() => pay(bid)} page={page} />
            <PaymentAmount page={page} />
            <HeaderOrderDetailFunc />
          </>
        )
      }
    </PaymentPage>
  )
}

function StillChecking() {
  const t = useTexts()
  return (
    <View style={styles.waiting}>
      <RumoraText size={28} style={styles.centred}>
        {t('webWallet.pleaseWait')}
      </RumoraText>
      <RumoraText size={18} style={styles.centred}>
        {t('webWallet.checking')}
      </RumoraText>
      <RumoraText style={styles.quiet}>{t('webWallet.seeBookings')}</RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { gap: Layout.baseMargin, padding: Layout.hugeMargin, paddingTop: 120 },
  centred: { textAlign: 'center' },
  quiet: { textAlign: 'center', color: Colors.dimgray },
})
