import Ionicons from '@expo/vector-icons/Ionicons'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraFloatingModal } from '@/components/overlays/RumoraFloatingModal'
import { PriceLines } from '@/components/PriceLines'
import { RumoraButton } from '@/components/RumoraButton'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { formatDay, WEEKDAYS, weekdayOf, type Day } from '@/core/day'
import { formatExactPrice } from '@/core/money'
import { useAppSelector } from '@/core/state/redux'
import { getSelectedCurrency } from '@/core/state/selectors'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { Bullet } from '@/hotels/shared/Bullet'
import { guestsLine } from '@/hotels/shared/guestsLine'

import type { PricedOffer } from '../price'
import { getOfferData } from '../selectors'

/** The sheet that sums up an order for a room of the hotel network. */
export default function OrderDetailExpediaScreen() {
  const { offerData: offer } = useAppSelector(getOfferData)
  if (!offer) return null
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Hotel offer={offer} />
      <Stay offer={offer} />
      <Price offer={offer} />
    </ScrollView>
  )
}

function Hotel({ offer: { accommodation, searchTerm } }: { offer: PricedOffer }) {
  const t = useTexts()
  return (
    <View>
      <RumoraText size={18} bold>
        {accommodation.hotelName}
      </RumoraText>
      {searchTerm !== '' && <RumoraText>{searchTerm}</RumoraText>}
      <RumoraText selectable style={styles.quiet}>
        {t('checkout.propertyId', { genId: accommodation.genId ?? '' })}
      </RumoraText>
    </View>
  )
}

function Stay({ offer }: { offer: PricedOffer }) {
  const t = useTexts()
  const { checkinTime, checkoutTime, childAges = [], expediaBeds, bedMultiple } = offer.accommodation.flagAPI ?? {}
  return (
    <View style={styles.box}>
      <View style={styles.days}>
        <StayEnd label={t('checkout.checkin')} day={offer.formattedCheckinDate} time={checkinTime} />
        <StayEnd label={t('checkout.checkout')} day={offer.formattedCheckoutDate} time={checkoutTime} />
      </View>
      <View style={styles.part}>
        <RumoraText bold>{guestsLine({ ...offer, childAges }, t)}</RumoraText>
        {childAges.map((age, index) => (
          <Bullet key={index}>
            <RumoraText>
              {`${t('common.childrenAge', { count: index + 1 })} `}
              <RumoraText bold>{`${age} ${t('common.yearsOld')}`}</RumoraText>
            </RumoraText>
          </Bullet>
        ))}
      </View>
      {expediaBeds && (
        <View style={styles.part}>
          <RumoraText bold>{t('expedia.bedType')}</RumoraText>
          <RumoraText>
            {expediaBeds}
            {bedMultiple && ' ( '}
            {bedMultiple && <RumoraText style={styles.slanted}>{t('expedia.bedNotGuaranteed')}</RumoraText>}
            {bedMultiple && ' )'}
          </RumoraText>
        </View>
      )}
    </View>
  )
}

function StayEnd({ label, day, time }: { label: string; day: Day; time?: string }) {
  const locale = useLocale()
  const details = [WEEKDAYS[locale][weekdayOf(day)], time].filter(Boolean).join(' ')
  return (
    <View style={styles.end}>
      <RumoraText style={styles.quiet}>{label}</RumoraText>
      <RumoraText bold>{formatDay(day, locale)}</RumoraText>
      <RumoraText size={12} style={styles.quiet}>{`( ${details} )`}</RumoraText>
    </View>
  )
}

function Price({ offer }: { offer: PricedOffer }) {
  const t = useTexts()
  const currency = useAppSelector(state => getSelectedCurrency(state.appReducer))
  const { convertedTotal, discount, adminFee, formattedDeposit, payDeposit, convertedDeposit } = offer
  const {
    expediaPriceExcludeTax: roomPrice = 0,
    expediaPropertyFee = 0,
    promotions,
  } = offer.accommodation.flagAPI ?? {}
  const taxes = offer.subTotal + offer.totalAdditionalFees - (adminFee?.amount ?? 0) - roomPrice
  const priceOf = (amount: number) => formatExactPrice(amount, currency)

  return (
    <View>
      <View style={styles.heading}>
        <RumoraText role="heading" size={16} bold>
          {t('expedia.priceDetail')}
        </RumoraText>
        <Badge text={t('expedia.nonRefundable')} color={Colors.rumoraOrange} onPress={() => explain('nonRefundInfo')} />
      </View>
      <PriceLines
        lines={[{ label: t('common.Nights', { count: offer.numberOfNights }), amount: priceOf(roomPrice) }]}
      />
      {promotions && <Badge text={promotions} color={PALE_GREEN} onPress={() => explain('promoInfo')} />}
      <PriceLines
        lines={[
          { label: t('expedia.taxesAndFees'), amount: priceOf(taxes), onInfo: () => explain('taxInfo') },
          ...(adminFee ? [{ label: t('checkout.adminFee'), amount: priceOf(adminFee.amount) }] : []),
          ...(payDeposit && formattedDeposit !== ''
            ? [{ label: t('checkout.deposit'), amount: convertedDeposit }]
            : []),
          ...(discount ? [{ label: discount.title, amount: discount.convertedAmount, isReduction: true }] : []),
        ]}
        total={{ label: t('checkout.total'), amount: convertedTotal, note: t('expedia.includeTaxesAndFees') }}
      />
      {expediaPropertyFee > 0 && (
        <View style={styles.box}>
          <RumoraText bold>{t('unitDetailPage.paymentSchedule')}</RumoraText>
          <PriceLines
            lines={[
              { label: t('expedia.dueAtNow'), amount: convertedTotal },
              { label: t('expedia.dueAtProperty'), amount: priceOf(expediaPropertyFee) },
            ]}
          />
          <RumoraText size={12} style={styles.quiet}>
            {t('expedia.approximatePrice')}
          </RumoraText>
        </View>
      )}
      <View style={styles.banner}>
        <Ionicons name="trending-up" size={Layout.tinyIconSize} color={Colors.rumoraDarkred} />
        <RumoraText style={styles.bannerText}>{t('expedia.priceMayIncrease')}</RumoraText>
      </View>
      <RumoraText>
        <RumoraText style={styles.red}>* </RumoraText>
        {t('expedia.weConfirmToday')}
      </RumoraText>
    </View>
  )
}

function Badge({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <RumoraPressable hitSlop={10} onPress={onPress} style={[styles.badge, { backgroundColor: color }]}>
      <Ionicons name="information-circle-outline" size={15} color={Colors.black} />
      <RumoraText size={12}>{text}</RumoraText>
    </RumoraPressable>
  )
}

type Explanation = 'nonRefundInfo' | 'taxInfo' | 'promoInfo'

const TITLE = 'price-explanation'

const explain = (subject: Explanation) =>
  RumoraFloatingModal.show({
    content: <Explained subject={subject} />,
    titleId: TITLE,
    backdropPressToClose: true,
    style: styles.card,
  })

function Explained({ subject }: { subject: Explanation }): ReactNode {
  const t = useTexts()
  const color = subject === 'nonRefundInfo' ? Colors.rumoraDarkred : Colors.black
  return (
    <View style={styles.explained}>
      <View style={styles.explainedTitle}>
        <Ionicons name="information-circle-outline" size={Layout.smallIconSize} color={color} />
        <RumoraText id={TITLE} role="heading" size={16} bold style={{ color }}>
          {t(`expedia.${subject}.title`)}
        </RumoraText>
      </View>
      <ScrollView style={styles.explainedText}>
        <RumoraText>{t(`expedia.${subject}.desc`)}</RumoraText>
      </ScrollView>
      <RumoraButton caption={t('common.Close')} noFormatting onPress={RumoraFloatingModal.hide} />
    </View>
  )
}

const PALE_GREEN = '#CDE9CF'

const styles = StyleSheet.create({
  content: { padding: Layout.baseMargin },
  quiet: { color: Colors.dimgray },
  red: { color: Colors.rumoraDarkred },
  slanted: { fontStyle: 'italic' },
  box: {
    marginVertical: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
  days: { flexDirection: 'row', gap: Layout.baseMargin },
  end: { flex: 1 },
  part: {
    marginTop: Layout.smallMargin,
    paddingTop: Layout.smallMargin,
    borderTopWidth: 1,
    borderColor: Colors.gray,
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Layout.tinyMargin,
    minHeight: 25,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
  },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    marginVertical: Layout.baseMargin,
    padding: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.bgRed,
  },
  bannerText: { flex: 1, color: Colors.rumoraDarkred },
  card: { width: 350, maxWidth: '92%' },
  explained: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  explainedTitle: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  explainedText: { maxHeight: 400 },
})
