import { StyleSheet, View } from 'react-native'

import { BrandName } from '@/components/BrandName'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Divider } from '@/components/Divider'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { Money } from '@/core/money'
import type { ScreenProps } from '@/core/navigation'
import { askUser } from '@/platform/systemQuestion'
import type { BidPayment, VirtualAccount } from '@/stays/shared/bid'

import { HeaderOrderDetailFunc } from '../../order/HeaderOrderDetailFunc'
import { Copyable } from '../Copyable'
import { PaymentPage } from '../PaymentPage'
import { TimeLeft } from '../TimeLeft'
import { usePaymentPage } from '../usePaymentPage'
import { useGuideTexts } from './documents/paymentGuides'
import { PaymentGuides } from './PaymentGuides'

/** Shows the virtual account for a transfer, the amount and the steps to pay. */
export default function VirtualAccountDetailScreen({ route }: ScreenProps<'virtualAccountDetail'>) {
  const t = useGuideTexts()
  const askToLeave = (leave: () => unknown) =>
    askUser({
      title: t('common.confirmation'),
      message: t('paymentPage.alert.cancelTrans'),
      buttons: [{ text: t('common.Cancel') }, { text: t('common.Proceed'), onPress: leave }],
    })
  const page = usePaymentPage({
    routeKey: route.key,
    ...route.params,
    type: 'virtual_account',
    onBack: askToLeave,
    isComplete: ({ paymentData }) => Boolean(paymentData?.va),
  })
  const bank = page.bid?.payment?.paymentData?.va?.bank.toUpperCase()
  const confirm = () => page.checkPayment(() => askUser({ message: t('virtualAcc.notPaid') }))

  return (
    <PaymentPage title={bank ? t('checkout.methods.virtualAccountOf', { bank }) : t('virtualAcc.title')} page={page}>
      {({ payment, parentBooking }) => {
        const { va = noVirtualAccount } = payment?.paymentData ?? {}
        return (
          <>
            <View style={styles.content}>
              <RumoraText>{t('virtualAcc.afterPayment')}</RumoraText>
              <TimeLeft deadline={page.deadline} onTimeOut={page.handleTimeOut} />
              <RumoraText style={styles.quiet}>{t('virtualAcc.pleaseTransfer')}</RumoraText>
              <Account account={va} number={accountNumberOf(va, payment)} />
              <Divider size="tiny" color={Colors.lightGray} />
              <Copyable text={String(page.amount)} message={t('notif.priceCopied')} label="copy-price">
                <RumoraText style={styles.quiet}>{t('virtualAcc.total')}</RumoraText>
                <RumoraText {...generateTestLabel('payment-amount')} size={18} bold style={styles.amount}>
                  {Money.format(page.amount)}
                </RumoraText>
              </Copyable>
              {Boolean(parentBooking) && (
                <>
                  <RumoraButton
                    caption={t('virtualAcc.confPayment')}
                    onPress={confirm}
                    accessibilityLabel="confirm-payment-button"
                  />
                  <View style={styles.note}>
                    <Icon name="alert-circle-outline" size={Layout.tinyIconSize} color={Colors.dimgray} />
                    <RumoraText style={styles.noteText}>{t('virtualAcc.confirmDigisign')}</RumoraText>
                  </View>
                </>
              )}
            </View>
            <PaymentGuides bank={va.bank} />
            <Divider size="tiny" color={Colors.lightGray} />
            <HeaderOrderDetailFunc />
          </>
        )
      }}
    </PaymentPage>
  )
}

const noVirtualAccount: VirtualAccount = { bank: '', number: '' }

/** The account number, with the biller code for Mandiri. Returns "" after the payment, so that nobody pays twice. */
function accountNumberOf({ bank, number }: VirtualAccount, payment?: BidPayment): string {
  if (payment?.status === 'confirmed') return ''
  const biller = payment?.paymentData?.biller_code
  return bank.toLowerCase() === 'mandiri' && biller ? `${biller} - ${number}` : number
}

function Account({ account: { bank }, number }: { account: VirtualAccount; number: string }) {
  const t = useGuideTexts()
  const isPermata = bank.toLowerCase() === 'permata'
  return (
    <Copyable text={number} message={t('notif.VACopied')} label="copy-account">
      <View style={styles.bank}>
        <BrandName name={bank} size={18} />
      </View>
      <RumoraText>
        {isPermata ? t('virtualAcc.transOtherBank') : t('virtualAcc.ofBank', { bank: bank.toUpperCase() })}
      </RumoraText>
      <RumoraText {...generateTestLabel('account-number')} selectable size={18} bold>
        {number}
      </RumoraText>
    </Copyable>
  )
}

const styles = StyleSheet.create({
  content: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  quiet: { color: Colors.dimgray },
  bank: { alignItems: 'flex-start' },
  amount: { color: Colors.rumoraDarkred },
  note: { flexDirection: 'row', gap: Layout.smallMargin },
  noteText: { flex: 1, color: Colors.dimgray },
})
