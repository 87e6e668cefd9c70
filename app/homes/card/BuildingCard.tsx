import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { PropertyImage } from '../PropertyImage'
import type { BuildingSummary } from '../types'
import { PeriodPrice } from './PeriodPrice'
import { PhotoVeil } from './PhotoVeil'
import { buildingPrices, hasPrice, stayTypes } from './stayPrices'

export interface BuildingCardProps {
  building: BuildingSummary
  handleItemPressed: (building: BuildingSummary) => void
  accessibilityLabel: string
}

/** The card of a building, with its lowest prices and the number of available units. */
export function BuildingCard({ building, handleItemPressed, accessibilityLabel }: BuildingCardProps) {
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
      <PropertyImage imageURI={profilePicture?.c_url} style={styles.photo}>
        <PhotoVeil height={25} />
        <RumoraText size={12} numberOfLines={1} style={styles.area}>
          {area?.name}
        </RumoraText>
      </PropertyImage>
      <View style={styles.body}>
        <RumoraText size={16} numberOfLines={1} style={styles.name}>
          {name}
        </RumoraText>
        {hasPrice(prices) ? (
          <View style={styles.prices}>
            <RumoraText size={10} style={styles.from}>
              {t('propPage.startsFromLabel')}
            </RumoraText>
            <View style={styles.lines}>
              {stayTypes.map(
                type => prices[type] > 0 && <PeriodPrice key={type} type={type} amount={prices[type]} size={16} />,
              )}
            </View>
          </View>
        ) : (
          <RumoraText size={16} bold>
            {t('propPage.rentedOut')}
          </RumoraText>
        )}
        <View style={styles.units}>
          <RumoraText size={18} bold>
            {totalUnits}
          </RumoraText>
          <RumoraText style={styles.unitWords}>{t('common.Unit').toLowerCase()}</RumoraText>
          <RumoraText style={styles.unitWords}>{t('common.available')}</RumoraText>
        </View>
      </View>
    </RumoraPressable>
  )
}

const BUILDING_CARD_WIDTH = Math.round(Layout.screenWidth * 0.7)
const UNITS_SIZE = 65

const styles = StyleSheet.create({
  card: {
    width: BUILDING_CARD_WIDTH,
    margin: 3,
    borderRadius: Layout.baseMargin,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  photo: {
    height: Math.ceil(BUILDING_CARD_WIDTH * 0.7),
    borderTopLeftRadius: Layout.baseMargin,
    borderTopRightRadius: Layout.baseMargin,
  },
  area: { position: 'absolute', right: UNITS_SIZE + 20, bottom: 5, left: Layout.smallMargin, color: Colors.white },
  body: { gap: Layout.smallMargin, minHeight: 125, padding: Layout.smallMargin },
  // Leaves space for the circle with the number of units, which overlaps the line with the name.
  name: { width: '67%' },
  prices: { flexDirection: 'row', gap: Layout.tinyMargin },
  from: { width: 35, paddingTop: 2, color: Colors.dimgray },
  lines: { flex: 1, gap: Layout.tinyMargin },
  units: {
    position: 'absolute',
    top: -35,
    right: Layout.baseMargin,
    alignItems: 'center',
    justifyContent: 'center',
    width: UNITS_SIZE,
    height: UNITS_SIZE,
    borderRadius: UNITS_SIZE / 2,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  unitWords: { fontSize: 10, lineHeight: 12 },
})
