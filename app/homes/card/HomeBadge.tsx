import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraText } from '@/components/RumoraText'

import { RatingTag } from '../RatingTag'
import type { Promotion, PropertyRecord } from '../types'

/** Shows the rating of a home, or "NEW", and one of its promotions. */
export function HomeBadge({ home }: { home: PropertyRecord }) {
  const { rating = 0, propertyManagementType } = home
  if (rating <= 0 && propertyManagementType !== 'RPM') return null
  const promotion = promotionOf(home)
  return (
    <View style={styles.badge}>
      <RatingTag rating={rating} style={promotion && styles.joined} />
      {promotion && (
        <RumoraText size={12} bold numberOfLines={1} style={[styles.promotion, promotionStyles[promotion.color ?? '']]}>
          {promotion.description}
        </RumoraText>
      )}
    </View>
  )
}

/** Picks one promotion of a home. The choice depends on the id, so that a home always shows the same promotion. */
function promotionOf({ _id, promoHotel = [] }: PropertyRecord): Promotion | undefined {
  const promotions = (Array.isArray(promoHotel) ? promoHotel : [promoHotel]).filter(({ description }) => description)
  const sum = [..._id].reduce((total, letter) => total + letter.charCodeAt(0), 0)
  return promotions[sum % promotions.length]
}

const promotionStyles: Partial<Record<string, object>> = {
  red: { color: Colors.rumoraDarkred },
  green: { color: textColors.green },
  blue: { color: textColors.blue },
  certified: { backgroundColor: '#5FB871' },
  deluxe: { backgroundColor: '#C38073' },
  premium: { backgroundColor: '#F8D049' },
  standard: { backgroundColor: '#675346', color: Colors.white },
}

const styles = StyleSheet.create({
  badge: {
    flexShrink: 1,
    flexDirection: 'row',
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  joined: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  promotion: { flexShrink: 1, paddingHorizontal: Layout.tinyMargin, lineHeight: 25 },
})
