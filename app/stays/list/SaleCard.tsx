import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay, type Day } from '@/core/time/day'
import picture from '@/images/bookings/instalment-sale.svg'

import { StayCard } from '../components/StayCard'
import type { SaleItem } from '../selectors'

/** The card of a home that the guest buys in instalments, with the next payment. */
export function SaleCard({ sale }: { sale: SaleItem }) {
  const t = useTexts()
  const { installmentDueDate: due } = sale
  const open = () => NavigationService.navigate('cicilanRumoraDetail', { id: sale._id })
  return (
    <StayCard style={styles.card}>
      <RumoraPressable {...generateTestLabel(`sale-${sale._id}`)} pressedOpacity={0.9} onPress={open}>
        <RumoraImage source={picture} resizeMode="cover" style={styles.picture} />
        <View style={styles.facts}>
          <View style={styles.price}>
            <RumoraText size={16} bold numberOfLines={2}>
              {sale.formattedRentPrice}
            </RumoraText>
            {due && (
              <RumoraText style={styles.due}>{t('myBookings.cicilanRumora.installmentDueDateOn', due)}</RumoraText>
            )}
          </View>
          <SaleDay title={t('stay.checkin')} day={sale.startDate} />
          <SaleDay title={t('stay.checkout')} day={sale.endDate} />
        </View>
      </RumoraPressable>
      <RumoraButton
        caption={t('myBookings.bookingDetail')}
        onPress={open}
        style={styles.button}
        accessibilityLabel="detail-button"
      />
    </StayCard>
  )
}

/** A check-in or check-out day, with the year on its own line. */
function SaleDay({ title, day }: { title: string; day?: Day }) {
  const locale = useLocale()
  if (!day) return null
  const text = formatDay(day, locale)
  return (
    <View style={styles.end}>
      <RumoraText size={12} style={styles.title}>
        {title}
      </RumoraText>
      <RumoraText>{text.slice(0, -5)}</RumoraText>
      <RumoraText>{text.slice(-4)}</RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  picture: { width: '100%', height: 200 },
  facts: { flexDirection: 'row', padding: Layout.baseMargin },
  price: { flex: 1, gap: Layout.tinyMargin, paddingRight: Layout.tinyMargin },
  due: { color: Colors.rumoraDarkred },
  end: {
    paddingLeft: Layout.smallMargin,
    paddingRight: Layout.tinyMargin,
    borderLeftWidth: 1,
    borderColor: Colors.lightGray,
  },
  title: { color: Colors.dimgray },
  button: { marginHorizontal: Layout.baseMargin, marginBottom: Layout.baseMargin },
})
