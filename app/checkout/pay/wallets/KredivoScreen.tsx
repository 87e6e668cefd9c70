import { StyleSheet, View } from 'react-native'

import { BrandName } from '@/components/BrandName'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useHardwareBack } from '@/components/useHardwareBack'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { paymentMethods } from '@/stays/shared/paymentMethods'

import { withOrder } from '../../order/withOrder'
import { PayNowPage } from '../PayNowPage'
import { useMethodFee } from '../useMethodFee'
import { transactionOf, usePayNow } from '../usePayNow'

const [brand] = paymentMethods.kredivo.brands
const title = brand.name.toUpperCase()

/** The last screen before a payment with Kredivo, a credit that the guest pays back later. */
function KredivoScreen({ route }: ScreenProps<'kredivo'>) {
  const t = useTexts()
  const { onBack = NavigationService.goBack } = route.params ?? {}
  const { pay, isPaying } = usePayNow(({ genId = '' }) =>
    NavigationService.navigate('kredivoDetail', { bidGenId: genId, from: 'checkout' }),
  )
  const payNow = () => pay(offer => ({ transData: transactionOf(offer, 'kredivo'), paymentType: 'kredivo' }))

  useMethodFee('kredivo')
  useHardwareBack(() => {
    onBack()
    return true
  })

  return (
    <PayNowPage title={title} onPayNow={payNow} onBack={onBack} isBusy={isPaying} isUntitled>
      <View style={styles.offer}>
        <BrandName {...brand} size={14} />
        <View style={styles.terms}>
          <RumoraText bold>{t('kredivo.offer')}</RumoraText>
          <RumoraText size={12}>{t('kredivo.shortTerm')}</RumoraText>
          <RumoraText size={12}>{t('kredivo.longTerm')}</RumoraText>
        </View>
      </View>
      <RumoraText style={styles.quiet}>{t('kredivo.redirect')}</RumoraText>
      <BrandName {...brand} />
    </PayNowPage>
  )
}

export default withOrder(KredivoScreen)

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
