import { FlatList, StyleSheet, View } from 'react-native'

import { toggleWishlist } from '@/account/shared/toggleWishlist'
import { FailureBoundary } from '@/components/FailureBoundary'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useColumnWidth } from '@/components/PhoneColumn'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { PropertyListingCard } from '@/homes/card/PropertyListingCard'
import type { HomeCard } from '@/homes/types'
import { getSearchList } from '@/search/selectors'
import type { SearchParams } from '@/search/types'

interface PropertyStripProps<Property> {
  title: string
  subtitle?: string
  properties: Property[]
  /** The prefix of the cards' automation labels. */
  label: 'recent' | 'flexible' | 'nearby'
  /** The search that the prices and distances are for. By default, the search of the results list. */
  search?: SearchParams
  onPress: (property: Property) => void
  onHeart?: (property: Property) => void
  urlOf: (property: Property) => string | undefined
}

/** A horizontal row of homes with a title. */
export function PropertyStrip<Property extends HomeCard>(props: PropertyStripProps<Property>) {
  const { title, subtitle, properties, label, ...ofCard } = props
  return (
    <View style={styles.strip}>
      <View style={styles.heading}>
        <RumoraText role="heading" size={18} bold>
          {title}
        </RumoraText>
        {subtitle && (
          <RumoraText size={12} style={styles.subtitle}>
            {subtitle}
          </RumoraText>
        )}
      </View>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={properties}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <FailureBoundary>
            <StripCard property={item} label={`${label}-${index}`} {...ofCard} />
          </FailureBoundary>
        )}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        windowSize={3}
        contentContainerStyle={styles.cards}
      />
    </View>
  )
}

interface StripCardProps<Property> extends Pick<
  PropertyStripProps<Property>,
  'onPress' | 'onHeart' | 'urlOf' | 'search'
> {
  property: Property
  label: string
}

function StripCard<Property extends HomeCard>({
  property,
  label,
  search,
  onPress,
  onHeart,
  urlOf,
}: StripCardProps<Property>) {
  const dispatch = useAppDispatch()
  const width = useColumnWidth() * 0.8
  const listed = useAppSelector(getSearchList)
  const { location, stayDurationType } = search ?? listed
  // Shows a single photo, because swiping photos would conflict with swiping the strip.
  const shown = { ...property, galleryImage: property.galleryImage.slice(0, 1) }
  return (
    <PropertyListingCard
      property={shown}
      price={property.price}
      location={location}
      stayDurationType={stayDurationType}
      isRecommendation
      onPress={() => onPress(shown)}
      url={urlOf(property)}
      onWishlistPress={() => {
        onHeart?.(property)
        dispatch(toggleWishlist(property.record))
      }}
      containerStyle={{ width }}
      customImageStyle={styles.photo}
      accessibilityLabel={label}
    />
  )
}

const styles = StyleSheet.create({
  strip: { paddingTop: Layout.mediumMargin, paddingBottom: Layout.baseMargin },
  heading: { paddingHorizontal: Layout.baseMargin },
  subtitle: { color: Colors.dimgray },
  cards: { gap: Layout.baseMargin, paddingTop: Layout.smallMargin, paddingHorizontal: Layout.baseMargin },
  photo: { borderRadius: Layout.mediumRadius },
})
