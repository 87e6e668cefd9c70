import { StyleSheet, View } from 'react-native'

import { getWishlistById } from '@/account/selectors'
import { toggleWishlist } from '@/account/shared/toggleWishlist'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { daysBetween } from '@/core/time/day'
import { HomeFacts } from '@/homes/card/HomeFacts'
import { PhotoPill } from '@/homes/card/PhotoPill'
import { ThemeTitle } from '@/homes/card/ThemeTitle'
import { placeInBuilding } from '@/homes/placeInBuilding'
import { PropertyImage } from '@/homes/PropertyImage'
import { RatingTag } from '@/homes/RatingTag'
import { WishlistHeart } from '@/homes/WishlistHeart'
import { homeUrl } from '@/search/shared/homeUrl'

import type { PromotedProperty, SpecialAccommodationsFilter } from '../types'
import { openPromotedHome, savedRecordOf } from './promotedHome'
import { PromotedPrice } from './PromotedPrice'

interface PromotedHomeCardProps {
  home: PromotedProperty
  filter: SpecialAccommodationsFilter
}

/** The card of a home in a promotion, with its promotional price. */
export function PromotedHomeCard({ home, filter }: PromotedHomeCardProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { _id, name, area, propertyTheme, propertyType, rooms, sellType } = home
  const isWishlist = useAppSelector(state => getWishlistById(state).includes(_id))
  const photo = home.profilePicture?.c_url ?? ''
  const stay = {
    checkInDate: filter.checkIn,
    nights: daysBetween(filter.checkIn, filter.checkOut),
    stayDurationType: filter.period,
    numberOfGuests: 1,
  }
  return (
    <View style={styles.frame}>
      <RumoraPressable
        onPress={() => dispatch(openPromotedHome(home, filter))}
        url={homeUrl(home, stay)}
        pressedOpacity={0.9}
        style={styles.card}
        {...generateTestLabel(`promoted-${_id}`)}
      >
        <PropertyImage imageURI={photo} style={styles.photo}>
          {propertyTheme && (
            <View style={styles.veil}>
              <ThemeTitle theme={propertyTheme} />
            </View>
          )}
          <PromotedHomeBadge home={home} />
          <View style={styles.places}>
            <PhotoPill text={area?.name} style={styles.pill} />
            <PhotoPill icon={null} text={placeInBuilding(home, t).join(' ')} style={[styles.pill, styles.last]} />
          </View>
        </PropertyImage>
        <View style={styles.body}>
          <RumoraText bold numberOfLines={1} style={styles.name}>
            {name}
          </RumoraText>
          <HomeFacts propertyType={propertyType} rooms={rooms} sellType={sellType} />
          <PromotedPrice home={home} period={filter.period} />
        </View>
      </RumoraPressable>
      <WishlistHeart
        isBoxed
        property={{ name, profilePicture: photo, isWishlist }}
        onPress={() => dispatch(toggleWishlist(savedRecordOf(home, filter.period)))}
        style={styles.heart}
        accessibilityLabel={`promoted-heart-${_id}`}
      />
    </View>
  )
}

/** The rating of a home, or "NEW" for a home without ratings, followed by the discount. */
function PromotedHomeBadge({
  home: { rating = 0, propertyManagementType, discountType, discount },
}: {
  home: PromotedProperty
}) {
  const t = useTexts()
  if (rating <= 0 && propertyManagementType !== 'RPM') return null
  const words = discountType === 'promotion' && discount ? t('explore.percentOff', { value: discount }) : discountType
  return (
    <View style={styles.badge}>
      <RatingTag rating={rating} style={words ? styles.joined : undefined} />
      {words && (
        <RumoraText size={12} bold numberOfLines={1} style={styles.discount}>
          {words.toUpperCase()}
        </RumoraText>
      )}
    </View>
  )
}

const RADIUS = 18

const styles = StyleSheet.create({
  frame: { marginTop: Layout.baseMargin, marginHorizontal: Layout.baseMargin },
  card: { borderRadius: RADIUS, backgroundColor: Colors.white, boxShadow: shadows.raised },
  photo: { height: 200, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  veil: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  badge: {
    position: 'absolute',
    top: Layout.smallMargin,
    left: Layout.baseMargin,
    flexDirection: 'row',
    maxWidth: '70%',
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  joined: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  discount: { paddingHorizontal: Layout.smallMargin, color: Colors.rumoraDarkred, lineHeight: 25 },
  places: {
    position: 'absolute',
    right: Layout.baseMargin,
    bottom: Layout.smallMargin,
    left: Layout.baseMargin,
    flexDirection: 'row',
    gap: Layout.smallMargin,
  },
  pill: { flexShrink: 1, paddingLeft: Layout.smallMargin, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  last: { marginLeft: 'auto' },
  // The touch area extends 7 points beyond the visible heart button on each side.
  heart: { position: 'absolute', top: Layout.smallMargin - 7, right: Layout.baseMargin - 7 },
  body: { gap: Layout.smallMargin, padding: Layout.baseMargin },
  name: { color: Colors.rumoraDarkgray },
})
