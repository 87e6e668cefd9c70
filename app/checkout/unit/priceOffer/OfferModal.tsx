import { ScrollView, StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { Slider } from '@/components/fields/Slider'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { useAppSelector } from '@/core/state/redux'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay } from '@/core/time/day'
import { getAccommodationData, getAccommodationRoomDetail } from '@/property/selectors'

import { OfferDialog } from './OfferDialog'
import { usePriceOffer } from './usePriceOffer'

/** Lets the guest offer a price for the chosen unit. */
export default function OfferModal() {
  const t = useTexts()
  const locale = useLocale()
  const name = useAppSelector(getAccommodationData).data?.name ?? ''
  const { roomName = '', convertedDirectBookPrice } = useAppSelector(getAccommodationRoomDetail) ?? {}
  const { checkInDate, checkOutDate } = useAppSelector(state => state.searchReducer.search)
  const { range, offer, setOffer, offerText, totalText, dialog, closeDialog, makeOffer, pay } = usePriceOffer()
  const dates = `${formatDay(checkInDate, locale)} - ${formatDay(checkOutDate, locale)}`

  return (
    <RumoraScreen>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.back}>
          <RumoraNavigationButton color={Colors.black} />
        </View>
        <View>
          <RumoraText role="heading" size={18} bold>
            {name}
          </RumoraText>
          <RumoraText>{roomName}</RumoraText>
          <RumoraText style={styles.quiet}>{dates}</RumoraText>
        </View>
        <RumoraText>
          {t('priceOffer.best')}{' '}
          <RumoraText bold style={styles.price}>
            {convertedDirectBookPrice}
          </RumoraText>
        </RumoraText>
        <RumoraText>
          <RumoraText bold>{t('priceOffer.yours')}</RumoraText> {t('priceOffer.unit')}
        </RumoraText>
        <View style={styles.offer}>
          <RumoraText size={28} bold numberOfLines={1} testID="offered-price">
            {offerText}
          </RumoraText>
        </View>
        <Slider
          {...range}
          values={[offer]}
          onChange={([value]) => value !== undefined && setOffer(value)}
          labels={[t('priceOffer.yours')]}
          textOf={() => offerText}
        />
        <RumoraText size={16} bold testID="offered-total">
          {t('priceOffer.total', { total: totalText })}
        </RumoraText>
      </ScrollView>
      <BottomBar>
        <RumoraButton caption={t('priceOffer.make')} onPress={makeOffer} accessibilityLabel="make-offer-button" />
      </BottomBar>
      <OfferDialog
        dialog={dialog}
        place={{ name, roomName, dates }}
        offer={offerText}
        total={totalText}
        onClose={closeDialog}
        onPay={pay}
      />
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  page: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  back: { alignSelf: 'flex-start' },
  quiet: { color: Colors.dimgray },
  price: { color: Colors.rumoraDarkred },
  offer: {
    alignItems: 'center',
    padding: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.lightGray,
  },
})
