import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { BrandSign } from '@/components/BrandSign'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useHardwareBack } from '@/components/useHardwareBack'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { setPaymentType } from '../../actions'
import { PayNowPage } from '../PayNowPage'
import { transactionOf, usePayNow } from '../usePayNow'
import { walletNames } from './wallets'

/** The summary before a payment with Kredivo, which the guest pays back later. */
export default function KredivoScreen({ route }: ScreenProps<'kredivo'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { onBack = NavigationService.goBack } = route.params ?? {}
  const { pay, isPaying } = usePayNow(({ genId = '' }) =>
    NavigationService.navigate('kredivoDetail', { bidGenId: genId, from: 'checkout' }),
  )
  const payNow = () => pay(offer => ({ transData: transactionOf(offer, 'kredivo'), paymentType: 'kredivo' }))

  // Removes the fee of this method when the guest leaves the page.
  useEffect(() => () => void dispatch(setPaymentType('')), [dispatch])
  useHardwareBack(() => {
    onBack()
    return true
  })

  return (
    <PayNowPage title={walletNames.kredivo} onPayNow={payNow} onBack={onBack} isBusy={isPaying} isUntitled>
      <View style={styles.offer}>
        <BrandSign name="kredivo" size={14} />
        <View style={styles.terms}>
          <RumoraText bold>{t('kredivo.offer')}</RumoraText>
          <RumoraText size={12}>{t('kredivo.shortTerm')}</RumoraText>
          <RumoraText size={12}>{t('kredivo.longTerm')}</RumoraText>
        </View>
      </View>
      <RumoraText style={styles.quiet}>{t('kredivo.redirect')}</RumoraText>
      <BrandSign name="kredivo" />
    </PayNowPage>
  )
}

const styles = StyleSheet.create({
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGray,
  },
  terms: { flex: 1 },
  quiet: { textAlign: 'center', color: Colors.dimgray },
})
