import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { PriceLines, type PriceLine } from '@/components/PriceLines'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useLocale, useTexts, type Translate } from '@/core/texts/i18n'
import { formatDay, WEEKDAYS, weekdayOf, type Day } from '@/core/time/day'
import { stayLength } from '@/core/time/stayDuration'
import { LAST_CHECK_OUT } from '@/property/shared/lastCheckOut'
import { chargeName } from '@/stays/shared/chargeName'
import { PaymentSimulation } from '@/stays/shared/PaymentSimulation'

import type { PricedOffer } from '../pricedOffer'
import { StayNotes } from './StayNotes'
import { useOrder } from './useOrder'

const CHECKIN_TIME = '15:00'

/** The summary of an order in a sheet. Orders for partner hotels use `OrderDetailExpediaScreen`. */
export default function OrderDetailScreen({ closeModal }: { closeModal: () => void }) {
  const t = useTexts()
  const order = useOrder()
  if (!order) return null

  const { offer, amount, isFirstPayment, isDepositSeparate, depositNote } = order
  const { accommodation: home, isMonthly, isYearly, pointReward, installmentData } = offer
  const stay = isYearly ? 'yearly' : isMonthly ? 'monthly' : 'daily'
  const total = [t('checkout.total'), isFirstPayment && t('guestInfoPage.firstPayment')].filter(Boolean).join(' ')

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <RumoraText selectable style={styles.quiet}>{`${t('common.orderDetail')} #${offer.genId}`}</RumoraText>
      <RumoraText size={16} bold style={styles.name}>
        {[home.hotelName, home.genId].filter(Boolean).join(' - ')}
      </RumoraText>
      {offer.searchTerm !== '' && <RumoraText style={styles.quiet}>{offer.searchTerm}</RumoraText>}

      <View style={styles.days}>
        <StayEnd label={t('checkout.checkin')} day={offer.formattedCheckinDate} time={CHECKIN_TIME} />
        <View style={styles.rule} />
        <StayEnd label={t('checkout.checkout')} day={offer.formattedCheckoutDate} time={LAST_CHECK_OUT[stay]} />
      </View>

      <Due>
        {isFirstPayment && <RumoraText bold>{t('guestInfoPage.firstPayment')}</RumoraText>}
        <RumoraText {...generateTestLabel('order-due')} size={28} bold style={styles.red}>
          {amount}
        </RumoraText>
        {!isFirstPayment && (
          <RumoraText style={styles.quiet}>
            {t('guestInfoPage.totalPriceWithoutPersons', { durations: stayLength(offer, t) })}
          </RumoraText>
        )}
      </Due>

      <RumoraText bold>{home.hotelRoomName}</RumoraText>
      <PriceLines
        lines={priceLines(offer, { isFirstPayment, isDepositSeparate }, t)}
        total={{ label: total, amount }}
      />
      {depositNote !== '' && <RumoraText style={[styles.quiet, styles.below]}>{depositNote}</RumoraText>}
      {stay !== 'daily' && (
        <View style={styles.below}>
          <StayNotes room={home} stay={stay} />
        </View>
      )}
      {pointReward > 0 && stay === 'daily' && (
        <View style={styles.reward}>
          <RumoraText size={12}>{t('paymentPage.afterPayment')}</RumoraText>
          <RumoraText bold>{t('checkout.pointRewards', { count: pointReward })}</RumoraText>
        </View>
      )}
      <ContractButton offer={offer} closeModal={closeModal} />
      {!offer.isDaily && !offer.fullPayment && installmentData && (
        <View style={styles.schedule}>
          <PaymentSimulation installmentData={installmentData} isShow />
        </View>
      )}
    </ScrollView>
  )
}

function StayEnd({ label, day, time }: { label: string; day: Day; time: string }) {
  const locale = useLocale()
  const [date, month, year] = formatDay(day, locale).split(' ')
  return (
    <View style={styles.end}>
      <RumoraText size={12} style={styles.quiet}>
        {label}
      </RumoraText>
      <RumoraText>
        <RumoraText size={18} bold>{`${date} ${month} `}</RumoraText>
        {year}
      </RumoraText>
      <RumoraText style={styles.quiet}>{`${WEEKDAYS[locale][weekdayOf(day)]} ${time}`}</RumoraText>
    </View>
  )
}

const Due = ({ children }: { children: ReactNode }) => <View style={styles.due}>{children}</View>

interface Shares {
  isFirstPayment: boolean
  isDepositSeparate: boolean
}

/** The lines whose sum is the amount due. */
function priceLines(offer: PricedOffer, { isFirstPayment, isDepositSeparate }: Shares, t: Translate): PriceLine[] {
  const { convertedSubTotal, additionalFees, selectedAddOn, ppap, discount, formattedDeposit } = offer
  const units = t('common.Units', { count: isFirstPayment ? offer.numberOfRooms || 1 : 1 })
  const length = stayLength(offer, t, true)
  const stay = isFirstPayment
    ? [
        { label: units, amount: '' },
        { label: t('guestInfoPage.firstPayment'), amount: convertedSubTotal },
      ]
    : [{ label: [units, length].filter(Boolean).join(', '), amount: convertedSubTotal }]
  const deposit = offer.payDeposit && !isDepositSeparate && formattedDeposit !== ''
  const charges = [...additionalFees, ...selectedAddOn, ...(ppap ? [ppap] : [])]
  return [
    ...stay,
    ...(deposit ? [{ label: t('checkout.deposit'), amount: formattedDeposit }] : []),
    ...charges.map(({ title, convertedAmount }) => ({ label: chargeName(title, t), amount: convertedAmount })),
    ...(discount ? [{ label: discount.title, amount: discount.convertedAmount, isReduction: true }] : []),
  ]
}

function ContractButton({ offer, closeModal }: { offer: PricedOffer; closeModal: () => void }) {
  const t = useTexts()
  const url = useAppSelector(state => state.paymentReducer.monthlyContract)
  if (!url || (!offer.isMonthly && !offer.isYearly)) return null
  const period = t(offer.isMonthly ? 'common.Monthly' : 'common.Yearly')

  function openContract(url: string) {
    closeModal()
    NavigationService.navigate('contractModal', { title: t('common.Contract', { period }), url })
  }

  return (
    <RumoraButton
      type="bordered"
      caption={t('common.reviewContract', { period })}
      onPress={() => openContract(url)}
      style={styles.contract}
      accessibilityLabel="review-contract-button"
    />
  )
}

const styles = StyleSheet.create({
  content: { padding: Layout.baseMargin },
  quiet: { color: Colors.dimgray },
  red: { color: Colors.rumoraRed },
  name: { marginTop: Layout.tinyMargin },
  days: { flexDirection: 'row', gap: Layout.baseMargin, marginVertical: Layout.baseMargin },
  end: { flex: 1 },
  rule: { width: 1, backgroundColor: Colors.lightGray },
  due: {
    alignItems: 'center',
    marginBottom: Layout.baseMargin,
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
  below: { marginTop: Layout.smallMargin },
  reward: {
    marginTop: Layout.baseMargin,
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
  contract: { marginTop: Layout.baseMargin },
  schedule: {
    marginTop: Layout.baseMargin,
    paddingTop: Layout.tinyMargin,
    borderTopWidth: 1,
    borderColor: Colors.lightGray,
  },
})
