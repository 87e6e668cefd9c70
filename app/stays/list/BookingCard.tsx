import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { HomeRow } from '../components/HomeRow'
import { StayCard } from '../components/StayCard'
import { StayDates, type StayTimes } from '../components/StayDates'
import type { BookingItem } from '../selectors'

interface BookingCardProps {
  stay: StayTimes & { genId?: string; hotel: BookingItem['hotel'] }
  onPress?: () => void
  /** Opens the form for the arrival and departure times. Missing while they cannot be set. */
  onSetTime?: () => void
  /** The button for directions. Without it, the card shows a map icon. */
  directions?: ReactNode
  /** Shown as an overlay on the card. */
  cover?: ReactElement
  /** The buttons at the bottom of the card. */
  children?: ReactNode
}

/** The card of a stay in a list. */
export function BookingCard({ stay, onPress, onSetTime, directions, cover, children }: BookingCardProps) {
  const t = useTexts()
  const { genId, hotel } = stay
  const isOnMap = (hotel.loc?.coordinates?.length ?? 0) > 1
  return (
    <View role="group" aria-label={hotel.hotelName} {...generateTestLabel(`booking-${genId}`)}>
      <StayCard style={styles.card}>
        <RumoraText role="heading" size={16} bold>
          {t('myBookings.yourReservation')}
        </RumoraText>
        <View style={styles.dates}>
          <StayDates stay={stay} onSetTime={onSetTime} />
        </View>
        <HomeRow
          name={hotel.hotelName}
          photo={hotel.profilePicture}
          onPress={onPress}
          accessibilityLabel="open-booking"
        >
          <RumoraText bold numberOfLines={2} style={[styles.inert, cover && styles.covered]}>
            {hotel.hotelName}
          </RumoraText>
          <RumoraText size={12} numberOfLines={2} style={[styles.address, styles.inert, cover && styles.covered]}>
            {hotel.address}
          </RumoraText>
          <View style={styles.lastLine}>
            <RumoraText size={12} style={[styles.code, styles.inert]}>
              {genId && t('bookingCard.code', { genId })}
            </RumoraText>
            {isOnMap && (directions ?? <MapIcon />)}
          </View>
        </HomeRow>
        {children}
        {cover}
      </StayCard>
    </View>
  )
}

export const MapIcon = () => (
  <Icon name="map-outline" size={Layout.tinyIconSize} color={Colors.skyBlue} style={styles.inert} />
)

const styles = StyleSheet.create({
  card: { gap: Layout.baseMargin, overflow: 'hidden' },
  // Moves the dates closer to the title.
  dates: { marginTop: -Layout.smallMargin },
  inert: { pointerEvents: 'none' },
  // Fades the text behind the overlay.
  covered: { opacity: 0.3 },
  address: { color: Colors.dimgray },
  lastLine: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Layout.tinyIconSize,
    marginTop: 'auto',
    pointerEvents: 'box-none',
  },
  code: { flex: 1 },
})
