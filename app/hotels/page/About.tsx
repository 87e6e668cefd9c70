import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Divider } from '@/components/Divider'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import type { AccommodationProfile } from '@/property/types'
import { HotelText } from '@/stays/shared/hotel/HotelText'
import { textIn } from '@/stays/shared/hotel/textIn'

import { ExpediaStaticMaps } from './ExpediaStaticMaps'
import { Section } from './Section'

type AboutProps = Pick<
  AccommodationProfile,
  'strategicLocation' | 'location' | 'name' | 'otherAttractions' | 'nearbyRestaurant'
>

/** The surroundings of the hotel, and how to get there. */
export function About({ strategicLocation, location, name = '', otherAttractions, nearbyRestaurant }: AboutProps) {
  const t = useTexts()
  const locale = useLocale()
  // The backend sends nearby places and ways to get around as one text, with "</p>" or "¤" between them.
  const [nearby = '', gettingAround = ''] = textIn(otherAttractions, locale).split(/<[/]p>|¤/)
  const restaurant = textIn(nearbyRestaurant, locale)

  return (
    <Section title={t('expedia.about')}>
      {strategicLocation && (
        <Subject title={t('expedia.strategicLocation')}>
          <RumoraText size={12} style={styles.text}>
            {textIn(strategicLocation, locale)}
          </RumoraText>
          <ExpediaStaticMaps location={location} name={name} />
        </Subject>
      )}
      <Divider size="tiny" color={Colors.lightGray} />
      {nearby.trim() !== '' && (
        <Subject title={t('expedia.nearby')}>
          <HotelText html={nearby} />
        </Subject>
      )}
      {restaurant !== '' && (
        <Subject title={t('expedia.restaurant')}>
          <HotelText html={restaurant} isSpaced />
        </Subject>
      )}
      {gettingAround.trim() !== '' && (
        <Subject title={t('expedia.gettingAround')}>
          <HotelText html={gettingAround} />
        </Subject>
      )}
    </Section>
  )
}

const Subject = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.subject}>
    <RumoraText role="heading" size={16} bold>
      {title}
    </RumoraText>
    {children}
  </View>
)

const styles = StyleSheet.create({
  subject: { gap: Layout.tinyMargin, marginTop: Layout.smallMargin },
  text: { lineHeight: 20 },
})
