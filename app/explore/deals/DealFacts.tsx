import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Icon } from '@/components/Icon'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { readAs } from '@/components/readAs'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { bedroomText, bedroomWords } from '@/homes/bedrooms'
import { typeText } from '@/homes/card/typeText'
import type { PropertyRecord } from '@/homes/types'

/** The name of the building, or the type of home if it is not an apartment. */
export function DealName({ home }: { home: PropertyRecord }) {
  const propertyType: string = home.propertyType ?? ''
  const t = useTexts()
  const names: Partial<Record<string, string>> = { apartment: home.building?.name ?? '', house: t('explore.house') }
  return (
    <RumoraText numberOfLines={1} style={styles.name}>
      {names[propertyType.toLowerCase()] ?? typeText(propertyType, t)}
    </RumoraText>
  )
}

/** Shows the number of bedrooms on the lower edge of the photo. `style` has to set its `top`. */
export function BedroomPill({ home, style }: { home: PropertyRecord; style: StyleProp<ViewStyle> }) {
  const t = useTexts()
  const { displayUnitType: unitType, propertyType } = home
  const bedrooms = unitType === undefined ? '' : bedroomText(unitType || 0, propertyType, t)
  if (!bedrooms) return null
  return (
    <View style={[styles.pill, style]} {...readAs(bedroomWords(bedrooms, t))}>
      <Icon name="bed-outline" size={15} />
      <RumoraText size={12}>{bedrooms}</RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  name: {
    // Keeps the cards aligned, even if an apartment has no building and therefore an empty name.
    minHeight: 30,
    marginBottom: Layout.smallMargin,
    paddingBottom: 9,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  pill: {
    position: 'absolute',
    right: Layout.smallMargin,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: 30,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
})
