import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FailureView } from '@/components/FailureView'
import { GreyBlock } from '@/components/GreyBlock'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { PageScroll } from '@/components/screens/PageScroll'
import { Money } from '@/core/money'
import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay, type Day } from '@/core/time/day'
import banner from '@/images/bookings/instalment-sale-banner.svg'
import { RefreshControl } from '@/platform/refreshControl'

import { Changeable, ReloadFailure } from '../components/ReloadFailure'
import { CardTitle } from '../components/StayCard'
import { getInstallmentSaleDetail } from '../selectors'
import type { InstallmentSaleDetail } from '../types'
import { requestInstallmentSaleDetail } from './billActions'
import { InstalmentNotes } from './InstalmentCard'
import { openBillPage } from './openBillPage'

/** The page of a home that the guest buys in monthly instalments. */
export default function InstallmentSaleDetailScreen({ route }: ScreenProps<'cicilanRumoraDetail'>) {
  const { id } = route.params
  const t = useTexts()
  const { sale, isLoading, failure, reload } = useSale(id)

  return (
    <RumoraScreen
      extendsToBottom={failure === null}
      header={<RumoraHeader title={t('myBookings.bookingInfo')} renderLeftItem={() => <RumoraNavigationButton />} />}
    >
      {isLoading && <SalePlaceholder />}
      {!sale && failure !== null && (
        <FailureView reason={failure} unexplained={t('notif.errorTryAgain')} onRetry={reload} />
      )}
      {sale && (
        <PageScroll refreshControl={<RefreshControl refreshing={false} onRefresh={() => void reload()} />}>
          <RumoraImage source={banner} style={styles.banner} />
          <SaleUnit sale={sale} />
          <SaleCodes sale={sale} />
          <Changeable isOutdated={failure !== null}>
            <InstalmentTable sale={sale} onLeave={reload} />
          </Changeable>
        </PageScroll>
      )}
      {sale && failure !== null && <ReloadFailure reason={failure} onRetry={reload} />}
    </RumoraScreen>
  )
}

function useSale(id: string) {
  const dispatch = useAppDispatch()
  const isRequesting = useAppSelector(state => state.bookingReducer.isLoadingInstallmentSaleDetail)
  const sale = useAppSelector(getInstallmentSaleDetail)
  const failure = useAppSelector(state => state.bookingReducer.installmentSaleDetailError)
  const [hasAnswered, setHasAnswered] = useState(false)

  const reload = () => dispatch(requestInstallmentSaleDetail(id)).then(() => setHasAnswered(true))
  const start = useEffectEvent(() => void reload())
  useEffect(() => start(), [id])

  const isLoading = (isRequesting && !sale) || !hasAnswered
  return { sale: isLoading ? null : sale, isLoading, failure: isLoading ? null : failure, reload }
}

function SalePlaceholder() {
  return (
    <View style={styles.placeholder}>
      <GreyBlock style={[styles.block, { height: 100 }]} />
      <GreyBlock style={[styles.block, { height: 150 }]} />
      <GreyBlock style={[styles.block, { height: 150 }]} />
      <GreyBlock style={[styles.block, { flex: 1 }]} />
    </View>
  )
}

interface SaleProps {
  sale: InstallmentSaleDetail
}

function SaleUnit({ sale: { rentPrice, startDate, endDate, propertyAddress } }: SaleProps) {
  const t = useTexts()
  const locale = useLocale()
  const dayText = (day?: Day) => (day ? formatDay(day, locale) : '')
  return (
    <View style={styles.part}>
      <CardTitle icon="home-outline" text={t('myBookings.cicilanRumora.unitInfo')} />
      <View style={styles.facts}>
        <View style={styles.fact}>
          <RumoraText>{t('sale.price')}</RumoraText>
          <RumoraText bold>{Money.format(rentPrice)}</RumoraText>
        </View>
        <View style={styles.fact}>
          <RumoraText>{t('sale.duration')}</RumoraText>
          <RumoraText>{`${dayText(startDate)} - ${dayText(endDate)}`}</RumoraText>
        </View>
      </View>
      <RumoraText size={12} style={styles.quiet}>
        {propertyAddress}
      </RumoraText>
    </View>
  )
}

function SaleCodes({ sale: { orderId, genId } }: SaleProps) {
  const t = useTexts()
  return (
    <View style={styles.part}>
      <CardTitle icon="book-outline" text={t('myBookings.bookingInfo')} />
      <SaleCode label={t('sale.orderId')} value={orderId} />
      {genId !== '' && <SaleCode label={t('myBookings.bookingCode')} value={genId} />}
    </View>
  )
}

const SaleCode = ({ label, value = '' }: { label: string; value?: string }) => (
  <View style={styles.code}>
    <RumoraText style={styles.codeLabel}>{label}</RumoraText>
    <RumoraText selectable style={styles.codeText}>{`: ${value}`}</RumoraText>
  </View>
)

function InstalmentTable({ sale: { installments = [] }, onLeave }: SaleProps & { onLeave: () => Promise<void> }) {
  const t = useTexts()
  if (installments.length === 0) return null

  const pay = (id = '') =>
    openBillPage('miscPayment', id, { title: t('maintenance.payment', { number: id }), onClose: () => void onLeave() })

  return (
    <View style={[styles.part, styles.last]}>
      <CardTitle icon="calculator-outline" text={t('myBookings.instSchedule')} />
      <InstalmentNotes />
      <View style={styles.table}>
        {installments.map((part, index) => (
          <View key={index} style={[styles.row, index > 0 && styles.ruled]}>
            <View style={[styles.amount, index % 2 === 1 && { backgroundColor: '#EFEFEF' }]}>
              <RumoraText>{Money.format(part.customerRate)}</RumoraText>
            </View>
            <View style={[styles.state, { backgroundColor: index % 2 === 1 ? '#DDD' : '#ECECEC' }]}>
              <InstalmentStatus part={part} onPay={() => pay(part.miscPayment?.genId)} />
            </View>
          </View>
        ))}
      </View>
    </View>
  )
}

interface InstalmentStatusProps {
  part: NonNullable<InstallmentSaleDetail['installments']>[number]
  onPay: () => void
}

function InstalmentStatus({ part: { status, dueDate }, onPay }: InstalmentStatusProps) {
  const t = useTexts()
  const locale = useLocale()
  const due = dueDate ? t('sale.due', { date: formatDay(dueDate, locale) }) : ''
  switch (status?.toUpperCase()) {
    case 'NEEDPAYMENT':
      return (
        <>
          <RumoraText size={12}>{due}</RumoraText>
          <RumoraButton caption={t('checkout.pay')} onPress={onPay} style={styles.pay} accessibilityLabel="pay-part" />
        </>
      )
    case 'PAID':
      return (
        <RumoraText bold style={styles.paid}>
          {t('myBookings.PAID')}
        </RumoraText>
      )
    case 'PENDING':
      return <RumoraText bold>{due}</RumoraText>
    default:
      return null
  }
}

const cell = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: Layout.controlHeight,
  paddingHorizontal: Layout.smallMargin,
} as const

const styles = StyleSheet.create({
  // As wide as the app, in the proportions of the picture.
  banner: { height: 'auto', aspectRatio: 780 / 220 },
  placeholder: { flex: 1, gap: Layout.baseMargin, padding: Layout.baseMargin },
  block: { width: '100%', borderRadius: 12 },
  part: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  last: { borderBottomWidth: 0 },
  quiet: { color: Colors.dimgray },
  facts: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: Layout.smallMargin },
  code: { flexDirection: 'row' },
  codeLabel: { width: 105 },
  codeText: { flex: 1 },
  table: { borderWidth: 1, borderColor: Colors.gray },
  row: { flexDirection: 'row' },
  ruled: { borderTopWidth: 1, borderColor: Colors.gray },
  amount: { ...cell, width: '40%', borderRightWidth: 1, borderColor: Colors.gray },
  state: { ...cell, width: '60%' },
  pay: { height: Layout.touchSize, paddingHorizontal: Layout.smallMargin },
  // A darker green than usual, for enough contrast with the grey table.
  paid: { color: '#14602F' },
})
