import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { BrandName } from '@/components/BrandName'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { CheckoutScreen } from '../../order/CheckoutScreen'
import { withOrder } from '../../order/withOrder'
import type { PricedOffer } from '../../selectors'
import type { PaymentProvider } from '../../types'
import { askToWait } from '../askToWait'
import { PayNowPage } from '../PayNowPage'
import { transactionOf, usePayNow } from '../usePayNow'

/** The last screen before a transfer. Opens the payment methods instead if the chosen bank is no longer available. */
function BankTransferScreen({ route }: ScreenProps<'bankTransfer'>) {
  const t = useTexts()
  const { bidGenId, provider: id, type } = route.params
  const provider = useAppSelector(({ paymentReducer }) =>
    paymentReducer.paymentTypes
      .flatMap(({ providers = [] }) => providers)
      .find(offered => offered._id === id && offered.type === type),
  )
  const isUnavailable = !provider
  useEffect(() => {
    if (isUnavailable)
      void NavigationService.waitFor('navigate').then(() => NavigationService.navigate('paymentScreen', { bidGenId }))
  }, [isUnavailable, bidGenId])
  return provider ? <Transfer provider={provider} /> : <CheckoutScreen title={t('bankTransfer.title')} />
}

/** A transfer to a virtual account, or a manual transfer to Rumora's own bank account. */
function Transfer({ provider }: { provider: PaymentProvider }) {
  const t = useTexts()
  const { _id, type, name, bankId, isSameSource } = provider
  const isVirtual = type === 'virtual_account'

  const { pay, isPaying, offer } = usePayNow(
    ({ genId = '' }) =>
      NavigationService.navigate(isVirtual ? 'virtualAccountDetail' : 'paymentConfirmation', {
        bidGenId: genId,
        from: 'checkout',
      }),
    { analyticsName: 'bank_transfer', alertType: 'warn' },
  )
  const toParameters = (order: PricedOffer) =>
    isVirtual
      ? { transData: { ...transactionOf(order, type), bank_transfer: { bank: _id } }, paymentType: type, bank: bankId }
      : { paymentType: type, bank: _id }
  const payNow = () => offer && askToWait(offer, () => pay(toParameters))

  return (
    <PayNowPage title={t('bankTransfer.title')} onPayNow={payNow} isBusy={isPaying}>
      <RumoraText style={styles.notice}>{t('paymentPage.indoOnly')}</RumoraText>
      <View style={styles.provider}>
        <BrandName name={name} size={18} />
        <View style={styles.facts}>
          <RumoraText bold>
            {isVirtual ? t('checkout.methods.virtualAccountOf', { bank: name }) : `${t('bankTransfer.title')} ${name}`}
          </RumoraText>
          <RumoraText size={12} style={isVirtual && styles.instant}>
            {isVirtual
              ? t('paymentPage.instantConf')
              : `${t('paymentPage.manualConf')} (1 x ${t('common.hours', { count: 24 })})`}
          </RumoraText>
          <RumoraText size={12} style={styles.source}>
            {isVirtual && isSameSource ? t('bankTransfer.oneBank', { bank: name }) : t('bankTransfer.allBank')}
          </RumoraText>
        </View>
      </View>
    </PayNowPage>
  )
}

export default withOrder(BankTransferScreen)

const styles = StyleSheet.create({
  notice: { padding: Layout.smallMargin, borderRadius: 5, backgroundColor: Colors.lightergray },
  provider: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGray,
  },
  facts: { flex: 1, gap: 3 },
  instant: { color: textColors.green },
  source: { color: Colors.dimgray },
})
