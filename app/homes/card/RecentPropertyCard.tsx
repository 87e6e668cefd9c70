import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay, readDay } from '@/core/time/day'

import { bedroomText } from '../bedrooms'
import type { PropertyRecord } from '../types'
import { CarouselCard } from './CarouselCard'
import { HomeBadge } from './HomeBadge'
import { KindChips } from './KindChips'
import { PhotoPill } from './PhotoPill'
import { homeCardSize } from './RecommendationCard'
import { StayPriceBox } from './StayPriceBox'

interface RecentPropertyCardProps {
  accommodation: PropertyRecord
  handleItemPressed: (accommodation: PropertyRecord) => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  accessibilityLabel: string
}

/** The card of a home that the user has viewed, with the date of the last visit. */
export function RecentPropertyCard(props: RecentPropertyCardProps) {
  const { accommodation, handleItemPressed, url, accessibilityLabel } = props
  const t = useTexts()
  const locale = useLocale()
  const { name, area, profilePicture, propertyType, sellType, displayUnitType, seenOn = '' } = accommodation
  const seenDay = readDay(seenOn)
  return (
    <CarouselCard
      name={name}
      photo={profilePicture?.c_url}
      {...homeCardSize}
      onPress={() => handleItemPressed(accommodation)}
      url={url}
      accessibilityLabel={accessibilityLabel}
      photoOverlay={
        <>
          <View style={styles.badge}>
            <HomeBadge home={accommodation} />
          </View>
          <View style={styles.foot}>
            <PhotoPill isSmall text={area?.name} style={styles.area} />
            <PhotoPill
              isSmall
              icon="eye-outline"
              text={seenDay && formatDay(seenDay, locale).replace(/^0/, '')}
              style={styles.seen}
            />
          </View>
        </>
      }
    >
      <KindChips
        propertyType={propertyType}
        bedrooms={bedroomText(displayUnitType, propertyType, t)}
        furnishing={sellType}
      />
      <StayPriceBox home={accommodation} />
    </CarouselCard>
  )
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: Layout.baseMargin,
    right: Layout.smallMargin,
    left: Layout.smallMargin,
    flexDirection: 'row',
  },
  foot: {
    position: 'absolute',
    right: Layout.smallMargin,
    bottom: Layout.smallMargin,
    left: Layout.smallMargin,
    flexDirection: 'row',
  },
  area: { maxWidth: '50%' },
  seen: { marginLeft: 'auto', backgroundColor: Colors.white },
})
