import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import type { StayDurationType } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import { formatDayShort } from '@/core/time/day'

import { RatingTag } from '../RatingTag'
import type { CardPrice, ListingProperty } from '../types'
import { DistanceLine } from './DistanceLine'
import { HomeFacts } from './HomeFacts'
import { ListingPhotos } from './ListingPhotos'
import { ListingPrice } from './ListingPrice'
import { PhotoTags } from './PhotoTags'
import { PlaceLine } from './PlaceLine'
import { ThemeTitle } from './ThemeTitle'

interface PropertyListingCardProps {
  property: ListingProperty
  price: CardPrice
  /** The searched type of stay, which adds "/night", "/month" or "/year" to the price. */
  stayDurationType?: StayDurationType
  /** The searched place, from which the distance is measured. */
  location?: { name: string } | null
  onPress?: () => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  onWishlistPress?: () => void
  accessibilityLabel?: string
  containerStyle?: StyleProp<ViewStyle>
  customImageStyle?: StyleProp<ViewStyle>
  /** Removes the background and the side padding, for cards in a horizontal row. */
  isRecommendation?: boolean
}

/** The card of a home to rent in a list. Unknown facts are left out. */
export function PropertyListingCard(props: PropertyListingCardProps) {
  const { property, price, stayDurationType, location, onPress, url, onWishlistPress, accessibilityLabel = '' } = props
  const { containerStyle, customImageStyle, isRecommendation } = props
  const t = useTexts()
  const { availStartDate, propertyTheme } = property

  return (
    <View style={containerStyle}>
      <ListingPhotos
        property={property}
        onPress={onPress}
        url={url}
        onWishlistPress={onWishlistPress}
        accessibilityLabel={accessibilityLabel}
        imageStyle={customImageStyle}
      >
        {propertyTheme && <ThemeTitle theme={propertyTheme} />}
        <PhotoTags property={property} />
      </ListingPhotos>
      <RumoraPressable
        pressedOpacity={0.9}
        style={isRecommendation ? styles.plainBody : styles.body}
        onPress={onPress}
        url={url}
        {...generateTestLabel(accessibilityLabel)}
      >
        <View style={styles.price}>
          <View style={[styles.ends, styles.wrapping]}>
            <ListingPrice price={price} stayDurationType={stayDurationType} />
            <ListingRating property={property} />
          </View>
          {price.installmentPrice !== '' && (
            <RumoraText size={12} style={styles.quiet}>
              {`${t('common.equalTo')} ${price.installmentPrice} /${t('common.month')}`}
            </RumoraText>
          )}
          <PlaceLine property={property} />
        </View>
        <HomeFacts {...property} />
        <DistanceLine distance={property.distance} location={location} />
        <View style={styles.ends}>
          <RumoraText size={16} bold numberOfLines={1} style={styles.name}>
            {property.name}
          </RumoraText>
          <MinimumStay property={property} stayDurationType={stayDurationType} />
        </View>
        {availStartDate && (
          <View style={styles.row}>
            <Icon name="calendar-outline" size={15} />
            <RumoraText size={12}>{`${t('searchPage.availFrom')} ${formatDayShort(availStartDate)}`}</RumoraText>
          </View>
        )}
      </RumoraPressable>
    </View>
  )
}

function ListingRating({ property }: { property: ListingProperty }) {
  const { rating, propertyManagementType, promo } = property
  const isNew = propertyManagementType === 'RPM' && promo?.description?.toLowerCase() !== 'new'
  if (rating === undefined || (rating <= 0 && !isNew)) return null
  return <RatingTag rating={rating} />
}

/** Shows "Min. rent 3 days" or "Min. rent 6 months". A minimum of one is not shown. */
function MinimumStay({ property, stayDurationType }: Pick<PropertyListingCardProps, 'property' | 'stayDurationType'>) {
  const t = useTexts()
  const { minimumStay = 1, monthlyMinimumStay = 1 } = property
  const minStay = {
    daily: minimumStay > 1 && t('common.days', { count: minimumStay }),
    monthly: monthlyMinimumStay > 1 && t('common.months', { count: monthlyMinimumStay }),
    yearly: false as const,
  }[stayDurationType ?? 'yearly']
  if (!minStay) return null
  return (
    <RumoraText size={12} style={styles.pill}>
      {t('searchPage.minStay', { minStay })}
    </RumoraText>
  )
}

const styles = StyleSheet.create({
  body: {
    padding: Layout.baseMargin,
    gap: Layout.smallMargin,
    // Draws the focus outline inside the card, because there is no space around it.
    outlineOffset: -2,
    backgroundColor: Colors.white,
  },
  plainBody: { paddingTop: Layout.smallMargin, gap: Layout.smallMargin },
  price: { gap: Layout.tinyMargin },
  ends: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: Layout.smallMargin },
  // On a narrow phone, the rating wraps below a long price.
  wrapping: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
  quiet: { color: Colors.dimgray },
  name: { flexShrink: 1 },
  pill: {
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
    color: Colors.rumoraDarkgray,
    lineHeight: 20,
  },
})
