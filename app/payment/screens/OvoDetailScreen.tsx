/*
 * Shows the order, the amount and the time left while the payment is confirmed elsewhere. Going
 * back and running out of time both pass through close, which prefers the onClose of the route to
 * the screen's own way out and runs it under the cover of useCover.
 */
import { StyleSheet, View } from 'react-native'

import { HeaderOrderDetailFunc } from '@/checkout/shared/HeaderOrderDetailFunc'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { openAnotherTry } from '../anotherTry'
import { AmountDue } from '../components/AmountDue'
import { PaymentPage } from '../components/PaymentPage'
import { useCover } from '../useCover'
import { usePaymentPage } from '../usePaymentPage'
import { names } from '../wallets'

/** Waits while the guest confirms the payment in OVO's own app. */
export default function OvoDetailScreen({ route }: ScreenProps<'ovoDetail'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { bidGenId, onClose } = route.params
  const { isBusy, cover } = useCover()
  // With an onClose in the route, the fallback is not called at all: neither going back nor
  // another try happens unless onClose does it. The result is dropped, so the cover waits for the
  // end but gets no value.
  const close = (otherwise: () => unknown) => cover(async () => void (await (onClose ?? otherwise)()))
  const page = usePaymentPage({
    routeKey: route.key,
    bidGenId,
    onBack: () => close(NavigationService.goBack),
    // The bid is read when the time is over, as page is not assigned yet while these options are
    // built.
    onTimeLimit: () => close(() => dispatch(openAnotherTry(page.bid))),
  })
  return (
    <PaymentPage title={names.ovo} page={page} isBusy={isBusy} mayBePaid>
      {() => (
        <>
          <HeaderOrderDetailFunc />
          <View style={styles.thanks}>
            <RumoraText size={28} style={styles.centred}>
              {t('common.thankyou')}
            </RumoraText>
            <RumoraText style={styles.centred}>{t('ovo.pleaseCheck')}</RumoraText>
          </View>
          <AmountDue page={page} />
        </>
      )}
    </PaymentPage>
  )
}

const styles = StyleSheet.create({
  thanks: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    paddingVertical: Layout.largeMargin,
    borderTopWidth: 10,
    borderColor: Colors.lightGray,
  },
  centred: { textAlign: 'center' },
})
