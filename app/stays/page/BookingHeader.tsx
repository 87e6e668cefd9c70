import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { copyText } from '@/components/copyText'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import type { BookingView } from '../bookingView'
import { HomeRow } from '../components/HomeRow'
import { CardRule, StayCard } from '../components/StayCard'
import { StayDates } from '../components/StayDates'

interface BookingHeaderProps {
  data: BookingView
  /** Opens the page of the home. */
  onPress?: () => void
  /** Opens the online check-in, where the guest sets the arrival and departure times. */
  onPressCheckIn?: () => void
  /** Shown below the dates, in the same card. */
  children?: ReactNode
}

/** The home and the dates of a stay. */
export function BookingHeader({ data, onPress, onPressCheckIn, children }: BookingHeaderProps) {
  const { hotel, orderId } = data
  return (
    <StayCard>
      <HomeRow name={hotel.hotelName} photo={hotel.profilePicture} onPress={onPress} accessibilityLabel="open-home">
        <RumoraText {...generateTestLabel('home-name')} size={16} bold numberOfLines={2} style={styles.inert}>
          {hotel.hotelName}
        </RumoraText>
        {orderId && <OrderId orderId={orderId} />}
        <RumoraText size={12} numberOfLines={3} style={[styles.quiet, styles.inert]}>
          {hotel.address}
        </RumoraText>
      </HomeRow>
      <CardRule />
      <StayDates stay={data} onSetTime={onPressCheckIn} titleStyle={styles.title} />
      {children}
    </StayCard>
  )
}

function OrderId({ orderId }: { orderId: string }) {
  const t = useTexts()
  return (
    <RumoraPressable
      {...generateTestLabel('copy-order-id')}
      onPress={() => copyText(orderId, t('myBookings.alert.orderIDCopied'))}
      hitSlop={Layout.smallMargin}
      style={styles.order}
    >
      <RumoraText style={styles.orderText}>{`${t('stay.orderId')} ${orderId}`}</RumoraText>
      <Icon name="copy-outline" size={15} color={Colors.rumoraDarkgray} />
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  inert: { pointerEvents: 'none' },
  quiet: { color: Colors.dimgray },
  order: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin, minHeight: 25 },
  orderText: { flexShrink: 1 },
  title: { fontWeight: 'bold' },
})
