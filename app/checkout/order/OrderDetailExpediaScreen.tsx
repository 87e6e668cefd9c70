import { ScrollView, StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { formatExactPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { StayPrice } from '@/stays/shared/hotel/StayPrice'
import { StaySummary } from '@/stays/shared/hotel/StaySummary'

import type { PricedOffer } from '../pricedOffer'
import { getOffer } from '../selectors'

/** The summary of an order for a room of a partner hotel, in a sheet. */
export default function OrderDetailExpediaScreen() {
  const { offer } = useAppSelector(getOffer)
  if (!offer) return null
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Hotel offer={offer} />
      <StaySummary
        details={offer.accommodation.flagAPI ?? {}}
        numberOfNights={offer.numberOfNights}
        numberOfGuests={offer.numberOfGuests}
        formattedCheckinDate={offer.formattedCheckinDate}
        formattedCheckoutDate={offer.formattedCheckoutDate}
      />
      <NetworkPrice offer={offer} />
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

function NetworkPrice({ offer }: { offer: PricedOffer }) {
  const t = useTexts()
  const currency = useCurrency()
  const { discount, adminFee, formattedDeposit, payDeposit, convertedDeposit } = offer
  const details = offer.accommodation.flagAPI ?? {}
  const { expediaPriceExcludeTax = 0 } = details

  return (
    <View>
      <StayPrice
        title={t('expedia.priceDetail')}
        details={details}
        numberOfNights={offer.numberOfNights}
        taxes={offer.subTotal + offer.totalAdditionalFees - (adminFee?.amount ?? 0) - expediaPriceExcludeTax}
        more={[
          ...(adminFee ? [{ label: t('checkout.adminFee'), amount: formatExactPrice(adminFee.amount, currency) }] : []),
          ...(payDeposit && formattedDeposit !== ''
            ? [{ label: t('checkout.deposit'), amount: convertedDeposit }]
            : []),
          ...(discount ? [{ label: discount.title, amount: discount.convertedAmount, isReduction: true }] : []),
        ]}
        total={offer.convertedTotal}
        note={t('expedia.approximatePrice')}
      />
      <View style={styles.banner}>
        <Icon name="trending-up" size={Layout.tinyIconSize} color={Colors.rumoraDarkred} />
        <RumoraText style={styles.bannerText}>{t('expedia.priceMayIncrease')}</RumoraText>
      </View>
      <RumoraText>
        <RumoraText style={styles.red}>* </RumoraText>
        {t('expedia.weConfirmToday')}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { padding: Layout.baseMargin },
  quiet: { color: Colors.dimgray },
  red: { color: Colors.rumoraDarkred },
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
})
