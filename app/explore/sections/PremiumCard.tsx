import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { PeriodPrice } from '@/homes/card/PeriodPrice'
import { PhotoPill } from '@/homes/card/PhotoPill'
import { hasPrice, homePrices, stayTypes } from '@/homes/card/stayPrices'
import { PropertyImage } from '@/homes/PropertyImage'
import type { PropertyRecord } from '@/homes/types'
import ribbon from '@/images/explore/rumora-premium.svg'
import { Picture } from '@/platform/picture'

import { BedroomPill, DealName } from '../deals/DealFacts'

interface PremiumCardProps {
  accommodation: PropertyRecord
  handleItemPressed: () => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  accessibilityLabel: string
}

export function PremiumCard({ accommodation, handleItemPressed, url, accessibilityLabel }: PremiumCardProps) {
  const t = useTexts()
  const prices = homePrices(accommodation)
  return (
    <RumoraPressable
      onPress={handleItemPressed}
      url={url}
      pressedOpacity={0.9}
      style={styles.card}
      {...generateTestLabel(accessibilityLabel)}
    >
      <PropertyImage imageURI={accommodation.profilePicture?.c_url} style={styles.photo} />
      <PhotoPill text={accommodation.area?.name} style={styles.area} />
      <Picture source={ribbon} contentFit="contain" contentPosition="left" style={styles.ribbon} />
      <BedroomPill home={accommodation} style={styles.bedrooms} />
      <View style={styles.body}>
        <DealName home={accommodation} />
        {hasPrice(prices) ? (
          stayTypes.map(
            type =>
              prices[type] > 0 && <PeriodPrice key={type} type={type} amount={prices[type]} style={styles.price} />,
          )
        ) : (
          <RumoraText bold>{t('propPage.rentedOut')}</RumoraText>
        )}
      </View>
    </RumoraPressable>
  )
}

const PREMIUM_PHOTO_SIZE = 180

export const PREMIUM_CARD_HEIGHT = PREMIUM_PHOTO_SIZE + 120

const styles = StyleSheet.create({
  card: {
    width: PREMIUM_PHOTO_SIZE,
    height: PREMIUM_CARD_HEIGHT,
    borderRadius: Layout.baseMargin,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  photo: {
    height: PREMIUM_PHOTO_SIZE,
    borderTopLeftRadius: Layout.baseMargin,
    borderTopRightRadius: Layout.baseMargin,
  },
  area: { position: 'absolute', top: Layout.smallMargin, left: Layout.smallMargin },
  ribbon: { position: 'absolute', top: PREMIUM_PHOTO_SIZE - 17, left: 0, width: 108, height: 30 },
  bedrooms: { top: PREMIUM_PHOTO_SIZE - 15 },
  body: { paddingTop: Layout.baseMargin, paddingHorizontal: Layout.smallMargin },
  price: { lineHeight: 18 },
})
