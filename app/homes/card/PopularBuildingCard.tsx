import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { PropertyImage } from '../PropertyImage'
import type { BuildingCardProps } from './BuildingCard'
import { PeriodPrice } from './PeriodPrice'
import { PhotoPill } from './PhotoPill'
import { Ribbon } from './Ribbon'
import { buildingPrices, hasPrice, stayTypes } from './stayPrices'

/** The card of a popular building, with its lowest prices and the number of available units. */
export function PopularBuildingCard({ building, handleItemPressed, accessibilityLabel }: BuildingCardProps) {
  const t = useTexts()
  const { name, area, profilePicture, totalUnits } = building
  const prices = buildingPrices(building)
  return (
    <RumoraPressable
      onPress={() => handleItemPressed(building)}
      pressedOpacity={0.9}
      style={styles.card}
      {...generateTestLabel(accessibilityLabel)}
    >
      <PropertyImage imageURI={profilePicture?.c_url} style={styles.photo} />
      <PhotoPill text={area?.name} style={styles.area} />
      <Ribbon colors="#FF7A00, #FDA700" style={styles.ribbon}>
        <RumoraText bold style={styles.best}>
          {t('explore.bestApartmentBadge')}
        </RumoraText>
      </Ribbon>
      <View style={styles.body}>
        <RumoraText size={12} bold numberOfLines={1} style={styles.name}>
          {name}
        </RumoraText>
        <View style={styles.facts}>
          <View style={styles.prices}>
            {hasPrice(prices) ? (
              <>
                <RumoraText size={12}>{t('propPage.startsFromLabel')}</RumoraText>
                {stayTypes.map(
                  type =>
                    prices[type] > 0 && <PeriodPrice key={type} type={type} amount={prices[type]} periodSize={10} />,
                )}
              </>
            ) : (
              <RumoraText bold>{t('propPage.rentedOut')}</RumoraText>
            )}
          </View>
          <View style={styles.units}>
            <RumoraText size={16} bold>
              {totalUnits}
            </RumoraText>
            <RumoraText style={styles.unitWords}>{t('common.Unit')}</RumoraText>
            <RumoraText style={styles.unitWords}>{t('common.Available')}</RumoraText>
          </View>
        </View>
      </View>
    </RumoraPressable>
  )
}

// In a narrower card, the prices would be cut off and the ribbon would cover the name.
const POPULAR_CARD_WIDTH = Math.max(235, Math.round(Layout.screenWidth * 0.65))
const PHOTO_HEIGHT = Math.ceil(POPULAR_CARD_WIDTH * 0.6)
const BODY_HEIGHT = 160

export const POPULAR_CARD_HEIGHT = PHOTO_HEIGHT + BODY_HEIGHT

const styles = StyleSheet.create({
  card: {
    width: POPULAR_CARD_WIDTH,
    height: POPULAR_CARD_HEIGHT,
    marginRight: Layout.tinyMargin,
    borderRadius: Layout.baseMargin,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  photo: {
    height: PHOTO_HEIGHT,
    borderTopLeftRadius: Layout.baseMargin,
    borderTopRightRadius: Layout.baseMargin,
  },
  area: { position: 'absolute', top: Layout.smallMargin, left: Layout.smallMargin },
  ribbon: { top: POPULAR_CARD_HEIGHT * 0.46 },
  best: { fontSize: 11, lineHeight: 15, color: Colors.black },
  body: { paddingTop: Layout.largeMargin, paddingHorizontal: Layout.smallMargin },
  name: { paddingBottom: Layout.smallMargin, borderBottomWidth: 1, borderColor: Colors.lightGray },
  facts: { flexDirection: 'row', gap: Layout.tinyMargin, paddingTop: Layout.smallMargin },
  prices: { flex: 1, gap: 2, minHeight: 80 },
  units: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 55,
    borderWidth: 1,
    borderColor: Colors.gray,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
  unitWords: { fontSize: 8, lineHeight: 10 },
})
