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
  address?: string
  onWishlistPress?: () => void
  /** The automation label of the card. */
  accessibilityLabel: string
  imageStyle?: StyleProp<ViewStyle>
  /** Drawn over the photos when there are several. */
  children?: ReactNode
}

/** The photos of a result card, with its heart. */
export function ListingPhotos(props: ListingPhotosProps) {
  const t = useTexts()
  const { property, onPress, address, onWishlistPress, accessibilityLabel, imageStyle, children } = props
  const { galleryImage = [], profilePicture, propertyTheme } = property
  const opening = { onPress, address }
  // The other photos load after the first one, which would take longer otherwise.
  const [isFirstThere, setFirstThere] = useState(false)
  return (
    <View>
      {galleryImage.length < 2 ? (
        <Photo uri={profilePicture || (galleryImage[0] ?? '')} {...opening} isFirst style={imageStyle} />
      ) : (
        <>
          <RumoraCarousel
            title={t('photo.all')}
            height={HEIGHT}
            isSingle={!isFirstThere}
            loadMinimal
            showsPagination={false}
            showsButtons={!propertyTheme}
          >
            {galleryImage.map((uri, index) => (
              <Photo
                key={uri}
                uri={uri}
                isFirst={index === 0}
                onEnd={isFirstThere ? undefined : () => void whenScrollRests(() => setFirstThere(true))}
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

interface PhotoProps {
  uri: string
  onPress?: () => void
  address?: string
  isFirst?: boolean
  onEnd?: () => void
  style?: StyleProp<ViewStyle>
  /** Darkened, so that white words can be read on it. */
  isVeiled?: boolean
}

/** Opens the same page as the text below, so keyboard and screen readers skip it. */
const Photo = ({ uri, isFirst, onEnd, style, isVeiled, ...opening }: PhotoProps) => (
  <RumoraPressable aria-hidden tabIndex={-1} pressedOpacity={1} {...opening} style={[photoFrame, styles.photo, style]}>
    <HomePhoto uri={uri} isFirst={isFirst} onEnd={onEnd} />
    {isVeiled && <View style={styles.veil} />}
  </RumoraPressable>
)

const styles = StyleSheet.create({
  photo: { height: HEIGHT },
  veil: { flex: 1, backgroundColor: Colors.black, opacity: 0.15 },
  // Places the visible heart 10 points from the top and 15 from the side.
  heart: { position: 'absolute', top: 3, right: Layout.baseMargin - 7 },
})
