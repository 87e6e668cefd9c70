import Ionicons from '@expo/vector-icons/Ionicons'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { copyText } from '@/components/copyText'
import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { PropertyImage } from '@/results/shared/PropertyImage'

import type { BookingView } from '../selectors'
import { CardRule, StayCard } from './StayCard'
import { StayDates } from './StayDates'

interface BookingHeaderProps {
  data: BookingView
  /** Opens the page of the home. */
  onPress?: () => void
  /** Opens the online check-in, where the missing times are set. */
  onPressCheckIn?: () => void
  /** Follows in the card. */
  children?: ReactNode
}

/** Where and when a stay is. */
export function BookingHeader({ data, onPress, onPressCheckIn, children }: BookingHeaderProps) {
  const { hotel, orderId } = data
  return (
    <StayCard>
      <View>
        {/* Lies under the words, for a button cannot hold the one that copies the order's number. */}
        {onPress && (
          <RumoraPressable
            {...generateTestLabel('open-home')}
            aria-label={hotel.hotelName}
            onPress={onPress}
            style={StyleSheet.absoluteFill}
          />
        )}
        <View style={styles.home}>
          <PropertyImage imageURI={hotel.profilePicture} style={styles.photo} />
          <View style={styles.words}>
            <RumoraText {...generateTestLabel('home-name')} size={16} bold numberOfLines={2} style={styles.seenThrough}>
              {hotel.hotelName}
            </RumoraText>
            {orderId && <OrderId orderId={orderId} />}
            <RumoraText size={12} numberOfLines={3} style={[styles.quiet, styles.seenThrough]}>
              {hotel.address}
            </RumoraText>
          </View>
        </View>
      </View>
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
      <RumoraText numberOfLines={1} style={styles.orderText}>{`${t('stay.orderId')} ${orderId}`}</RumoraText>
      <Ionicons name="copy-outline" size={15} color={Colors.rumoraDarkgray} />
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  home: { flexDirection: 'row', gap: Layout.baseMargin, pointerEvents: 'box-none' },
  photo: { width: 120, height: 120, borderRadius: Layout.mediumRadius, pointerEvents: 'none' },
  words: { flex: 1, pointerEvents: 'box-none' },
  seenThrough: { pointerEvents: 'none' },
  quiet: { color: Colors.dimgray },
  order: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin, height: 25 },
  orderText: { flexShrink: 1 },
  title: { fontWeight: 'bold' },
})
