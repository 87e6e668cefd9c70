import Ionicons from '@expo/vector-icons/Ionicons'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { copyText } from '@/components/copyText'
import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { wordColors } from '@/components/wordColors'
import { formatDay, weekdayOf, WEEKDAYS, type Day } from '@/core/day'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { PropertyImage } from '@/results/shared/PropertyImage'

import type { BookingView } from '../selectors'
import { CardRule, StayCard } from './StayCard'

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
  const t = useTexts()
  const { hotel, orderId, formattedCheckinDate, formattedCheckoutDate, rpmCheckinTime, rpmCheckoutTime } = data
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
      <View style={styles.stay}>
        <End title={t('stay.checkin')} day={formattedCheckinDate} time={rpmCheckinTime} onSetTime={onPressCheckIn} />
        <Ionicons name="moon-outline" size={Layout.tinyIconSize} color={Colors.dimgray} style={styles.moon} />
        <End title={t('stay.checkout')} day={formattedCheckoutDate} time={rpmCheckoutTime} onSetTime={onPressCheckIn} />
      </View>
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

interface EndProps {
  title: string
  day?: Day
  time?: string
  onSetTime?: () => void
}

/** The arrival or the departure. */
function End({ title, day, time, onSetTime }: EndProps) {
  const t = useTexts()
  const locale = useLocale()
  return (
    <View style={styles.end}>
      <RumoraText bold>{title}</RumoraText>
      {day && <RumoraText>{`${WEEKDAYS[locale][weekdayOf(day)]}, ${formatDay(day, locale)}`}</RumoraText>}
      {time && <RumoraText>{time}</RumoraText>}
      {!time && onSetTime && (
        <RumoraPressable
          {...generateTestLabel('set-time')}
          aria-label={`${title}: ${t('stay.setTime')}`}
          onPress={onSetTime}
          hitSlop={Layout.smallMargin}
          style={styles.prompt}
        >
          <RumoraText bold style={styles.promptText}>
            {t('stay.setTime')}
          </RumoraText>
        </RumoraPressable>
      )}
    </View>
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
  stay: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  end: { flex: 1, alignSelf: 'flex-start' },
  moon: { marginRight: Layout.smallMargin },
  prompt: { alignSelf: 'flex-start' },
  promptText: { fontStyle: 'italic', color: wordColors.orange },
})
