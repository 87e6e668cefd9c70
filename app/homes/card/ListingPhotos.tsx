import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { RumoraCarousel } from '@/components/carousel/RumoraCarousel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { whenScrollRests } from '@/platform/scrollRest'

import { HomePhoto, photoFrame } from '../PropertyImage'
import type { ListingProperty } from '../types'
import { WishlistHeart } from '../WishlistHeart'

const HEIGHT = 200

interface ListingPhotosProps {
  property: ListingProperty
  onPress?: () => void
  url?: string
  onWishlistPress?: () => void
  /** The automation label of the card. The heart gets the same label with "-heart" added. */
  accessibilityLabel: string
  imageStyle?: StyleProp<ViewStyle>
  /** Drawn on top of the photos if the home has at least two photos. */
  children?: ReactNode
}

/** The photos of a home in a list, with the wishlist heart. */
export function ListingPhotos(props: ListingPhotosProps) {
  const t = useTexts()
  const { property, onPress, url, onWishlistPress, accessibilityLabel, imageStyle, children } = props
  const { galleryImage = [], profilePicture, propertyTheme } = property
  const opening = { onPress, url }
  // The first photo loads alone, so that the other photos do not slow it down.
  const [isFirstLoaded, setIsFirstLoaded] = useState(false)
  return (
    <View>
      {galleryImage.length < 2 ? (
        <ListingPhoto uri={profilePicture || (galleryImage[0] ?? '')} {...opening} isFirst style={imageStyle} />
      ) : (
        <>
          <RumoraCarousel
            title={t('photo.all')}
            height={HEIGHT}
            isSingle={!isFirstLoaded}
            loadMinimal
            showsPagination={false}
            showsButtons={!propertyTheme}
          >
            {galleryImage.map((uri, index) => (
              <ListingPhoto
                key={uri}
                uri={uri}
                isFirst={index === 0}
                onEnd={isFirstLoaded ? undefined : () => void whenScrollRests(() => setIsFirstLoaded(true))}
                {...opening}
                style={imageStyle}
                isVeiled={Boolean(propertyTheme)}
              />
            ))}
          </RumoraCarousel>
          {children}
        </>
      )}
      <WishlistHeart
        property={property}
        onPress={onWishlistPress}
        style={styles.heart}
        accessibilityLabel={`${accessibilityLabel}-heart`}
      />
    </View>
  )
}

interface ListingPhotoProps {
  uri: string
  onPress?: () => void
  url?: string
  isFirst?: boolean
  onEnd?: () => void
  style?: StyleProp<ViewStyle>
  /** Darkens the photo, so that white text on it can be read. */
  isVeiled?: boolean
}

/** A pressable photo. Keyboards and screen readers skip it, because the text below it opens the same page. */
const ListingPhoto = ({ uri, isFirst, onEnd, style, isVeiled, ...opening }: ListingPhotoProps) => (
  <RumoraPressable aria-hidden tabIndex={-1} pressedOpacity={1} {...opening} style={[photoFrame, styles.photo, style]}>
    <HomePhoto uri={uri} isFirst={isFirst} onEnd={onEnd} />
    {isVeiled && <View style={styles.veil} />}
  </RumoraPressable>
)

const styles = StyleSheet.create({
  photo: { height: HEIGHT },
  veil: { flex: 1, backgroundColor: Colors.black, opacity: 0.15 },
  // The touch area is 7 points larger than the heart on each side.
  heart: { position: 'absolute', top: 3, right: Layout.baseMargin - 7 },
})
