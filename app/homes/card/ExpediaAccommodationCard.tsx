import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import type { AccommodationListItem, CardPrice } from '../types'
import { DistanceLine } from './DistanceLine'
import { Fact, Facts, SizeFact, TypeFact } from './Facts'
import { ListingPhotos } from './ListingPhotos'
import { PlaceLine } from './PlaceLine'
import { RateExplanation, type Explained } from './RateExplanation'
import { Tag } from './Tag'

interface ExpediaAccommodationCardProps {
  property: AccommodationListItem
  price: CardPrice
  location?: { name: string } | null
  onPress: () => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  onWishlistPress: () => void
  accessibilityLabel?: string
  containerStyle?: StyleProp<ViewStyle>
  customImageStyle?: StyleProp<ViewStyle>
}

/** The card of a partner hotel. Pressing a condition such as "Non-refundable" explains it. */
export function ExpediaAccommodationCard(props: ExpediaAccommodationCardProps) {
  const { property, price, location, onPress, url, onWishlistPress, accessibilityLabel = '' } = props
  const t = useTexts()
  const [explained, setExplained] = useState<Explained | null>(null)
  const { rooms: [room] = [], breakfastFor = 0, expediaPromotion } = property

  return (
    <View style={props.containerStyle}>
      <ListingPhotos
        property={property}
        onPress={onPress}
        url={url}
        onWishlistPress={onWishlistPress}
        accessibilityLabel={accessibilityLabel}
        imageStyle={props.customImageStyle}
      >
        <MemberPriceTag info={property.externalInfo} />
      </ListingPhotos>
      <View style={styles.body}>
        {(price.convertedPriceStrikeThrough || expediaPromotion) && (
          <View style={styles.ends}>
            {price.convertedPriceStrikeThrough && (
              <Explainable onPress={() => setExplained('standartRate')} accessibilityLabel="standard-rate-button">
                <RumoraText style={styles.struck}>{price.convertedPriceStrikeThrough}</RumoraText>
              </Explainable>
            )}
            {expediaPromotion && (
              <Tag style={styles.promotion}>
                <Icon name="pricetag" size={15} />
                <RumoraText size={12} bold numberOfLines={1} style={styles.shrinking}>
                  {expediaPromotion}
                </RumoraText>
              </Tag>
            )}
          </View>
        )}
        <RumoraPressable
          pressedOpacity={0.9}
          style={styles.facts}
          onPress={onPress}
          url={url}
          {...generateTestLabel(accessibilityLabel)}
        >
          <View style={styles.price}>
            <RumoraText size={28} bold>
              {price.convertedPriceExcludeTax}
              <RumoraText size={10}>{` /${t('common.night')}`}</RumoraText>
            </RumoraText>
            <PlaceLine property={property} />
          </View>
          {room && (
            <Facts>
              <TypeFact propertyType={property.propertyType} />
              <SizeFact size={room.size} />
              {breakfastFor > 0 && <Fact icon="restaurant-outline" text={t('homeCard.breakfast')} />}
            </Facts>
          )}
          <DistanceLine distance={property.distance} location={location} />
          <RumoraText size={16} bold numberOfLines={1}>
            {property.name}
          </RumoraText>
        </RumoraPressable>
        <Explainable onPress={() => setExplained('nonRefundInfo')} accessibilityLabel="non-refundable-button">
          <RumoraText size={12} style={styles.warning}>
            {t('common.nonRefundable')}
          </RumoraText>
        </Explainable>
      </View>
      <RateExplanation of={explained} onClose={() => setExplained(null)} />
    </View>
  )
}

function MemberPriceTag({ info = {} }: { info?: AccommodationListItem['externalInfo'] }) {
  const t = useTexts()
  const { memberPriceApplied, memberPriceAvailable } = info
  if (!memberPriceApplied && !memberPriceAvailable) return null
  return (
    <Tag style={[styles.memberPrice, memberPriceApplied && styles.applied]}>
      <Icon name="pricetag" size={15} />
      <RumoraText size={12} bold>
        {t(memberPriceApplied ? 'homeCard.memberPrice' : 'homeCard.loginForMemberPrice')}
      </RumoraText>
    </Tag>
  )
}

interface ExplainableProps {
  onPress: () => void
  accessibilityLabel: string
  children: ReactNode
}

const Explainable = ({ onPress, accessibilityLabel, children }: ExplainableProps) => (
  <RumoraPressable
    style={styles.explainable}
    hitSlop={Layout.baseMargin}
    onPress={onPress}
    {...generateTestLabel(accessibilityLabel)}
  >
    <Icon name="information-circle-outline" size={15} color={Colors.dimgray} />
    {children}
  </RumoraPressable>
)

const styles = StyleSheet.create({
  body: { padding: Layout.baseMargin, gap: Layout.smallMargin, backgroundColor: Colors.white },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Layout.smallMargin },
  facts: { gap: Layout.smallMargin },
  price: { gap: Layout.tinyMargin },
  struck: { color: Colors.dimgray, textDecorationLine: 'line-through' },
  warning: { color: Colors.rumoraDarkred },
  promotion: { flexShrink: 1, marginLeft: 'auto', backgroundColor: Colors.lighterGreen },
  shrinking: { flexShrink: 1 },
  memberPrice: {
    position: 'absolute',
    left: Layout.baseMargin,
    bottom: Layout.smallMargin,
    backgroundColor: Colors.orange,
    pointerEvents: 'none',
  },
  applied: { backgroundColor: Colors.green },
  explainable: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Layout.tinyMargin },
})
