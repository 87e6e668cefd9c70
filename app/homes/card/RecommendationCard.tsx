import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

import { bedroomText } from '../bedrooms'
import type { PropertyRecord } from '../types'
import { WishlistHeart } from '../WishlistHeart'
import { CarouselCard } from './CarouselCard'
import { HomeBadge } from './HomeBadge'
import { KindChips } from './KindChips'
import { PhotoPill } from './PhotoPill'
import { PhotoVeil } from './PhotoVeil'
import { StayPriceBox } from './StayPriceBox'

interface RecommendationCardProps {
  accommodation: PropertyRecord
  isWishlist: boolean
  handleItemPressed: (accommodation: PropertyRecord) => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  handleWishlistPressed: (accommodation: PropertyRecord) => void
  /** The prefix of the card's automation labels. */
  section: string
}

/** The card of a recommended home, with the wishlist heart. */
export function RecommendationCard(props: RecommendationCardProps) {
  const { accommodation, isWishlist, handleItemPressed, url, handleWishlistPressed, section } = props
  const t = useTexts()
  const { _id, name, area, profilePicture, propertyType, sellType, displayUnitType } = accommodation
  const photo = profilePicture?.c_url ?? ''
  const bedrooms = bedroomText(displayUnitType, propertyType, t)
  return (
    <CarouselCard
      name={name}
      photo={photo}
      {...homeCardSize}
      onPress={() => handleItemPressed(accommodation)}
      url={url}
      accessibilityLabel={`${section}-card-${_id}`}
      photoOverlay={
        <>
          <PhotoVeil />
          <View style={styles.badge}>
            <HomeBadge home={accommodation} />
          </View>
          <PhotoPill isSmall text={area?.name} style={styles.area} />
        </>
      }
      heart={
        <WishlistHeart
          isBoxed
          property={{ name, profilePicture: photo, isWishlist }}
          onPress={() => handleWishlistPressed(accommodation)}
          style={styles.heart}
          accessibilityLabel={`${section}-heart-${_id}`}
        />
      }
    >
      <KindChips
        propertyType={propertyType}
        bedrooms={/^\d+$/.test(bedrooms) ? `${bedrooms}BR` : bedrooms}
        furnishing={sellType}
      />
      <StayPriceBox home={accommodation} />
    </CarouselCard>
  )
}

const HOME_CARD_WIDTH = Math.round(Layout.screenWidth * 0.75)

export const homeCardSize = { width: HOME_CARD_WIDTH, photoHeight: Math.ceil(HOME_CARD_WIDTH * 0.6) }

/** High enough for a card with prices for a night, a month and a year. */
export const HOME_CARD_HEIGHT = homeCardSize.photoHeight + 195

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: Layout.baseMargin, right: 45, left: Layout.smallMargin, flexDirection: 'row' },
  area: { position: 'absolute', bottom: Layout.smallMargin, left: Layout.smallMargin },
  // The touch area is 7 points larger than the white square around the heart on each side.
  heart: { position: 'absolute', top: 2 * Layout.baseMargin - 7, right: Layout.largeMargin - 7 },
})
