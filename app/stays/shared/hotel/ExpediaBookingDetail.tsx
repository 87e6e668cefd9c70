import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { formatExactPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'
import type { Day } from '@/core/time/day'

import { NetworkStay } from './NetworkStay'
import type { NetworkDetails } from './types'

interface ExpediaBookingDetailProps {
  flagAPI: NetworkDetails
  genId: string
  accommodationName: string
  numberOfNights: number
  /** The number of adults. Children are not counted. */
  numberOfGuests: number
  searchTerm: string
  formattedCheckinDate: Day
  formattedCheckoutDate: Day
}

/** A booked stay in a partner hotel: its price and the information for the guest. */
export function ExpediaBookingDetail({ flagAPI, genId, ...stay }: ExpediaBookingDetailProps) {
  const t = useTexts()
  const currency = useCurrency()
  const { expediaSellPrice: total = 0 } = flagAPI

  const showPrice = () =>
    RumoraSwipeModal.show({
      name: 'ExpediaPriceDetail',
      title: t('guestInfoPage.bookingDetail'),
      customHeader: title => (
        <View style={styles.header}>
          <RumoraText role="heading" size={16} bold>
            {title}
          </RumoraText>
          <RumoraText size={12} style={styles.id}>{`#${genId}`}</RumoraText>
        </View>
      ),
      data: { flagAPI, total, ...stay },
      style: { height: '90%', maxHeight: '90%' },
    })

  return (
    <View style={styles.card}>
      <View style={styles.price}>
        <View>
          <RumoraText bold>{t('expedia.totalBooking')}</RumoraText>
          <RumoraText size={18} bold style={styles.total}>
            {formatExactPrice(total, currency)}
          </RumoraText>
        </View>
        <RumoraButton
          type="bordered"
          caption={t('expedia.detail')}
          noFormatting
          onPress={showPrice}
          accessibilityLabel="price-detail-button"
        />
      </View>
      <NetworkStay {...stay} name={stay.accommodationName} details={flagAPI} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: Layout.mediumRadius, backgroundColor: Colors.white, overflow: 'hidden' },
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Layout.baseMargin,
    padding: Layout.baseMargin,
  },
  total: { color: Colors.rumoraDarkred },
  header: {
    alignItems: 'center',
    paddingBottom: Layout.smallMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  id: { color: Colors.dimgray },
})
