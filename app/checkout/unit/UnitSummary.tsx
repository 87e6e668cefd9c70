/*
 * Renders a single row with a place name on the left and up to two counts with icons on the right.
 * The place and the bedrooms come from the home in the store, while beds and bathrooms come from
 * the `room` prop. The row therefore still works with a null room, but then has no bed or bathroom
 * count.
 */
import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { readAs } from '@/components/readAs'
import { RumoraText } from '@/components/RumoraText'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { bedroomText, bedroomWords } from '@/homes/bedrooms'
import bath from '@/images/icon/bath.svg'
import { Picture } from '@/platform/picture'
import { getAccommodationData } from '@/property/selectors'
import type { PricedRoom } from '@/property/types'

/** The building or housing complex of a unit, and the number of its bedrooms and bathrooms. */
export function UnitSummary({ room }: { room: PricedRoom | null }) {
  const t = useTexts()
  const { data, realtyAdditionalInfo } = useAppSelector(getAccommodationData)
  // Looked up by the property type in lower case, so 'Apartment' finds the building name. Other
  // types find nothing, and the empty text still takes up the free width, which keeps the counts
  // on the right.
  const places: Partial<Record<string, string>> = {
    apartment: data?.building?.name,
    house: realtyAdditionalInfo?.complexName,
  }
  // Taken from the first room of the home's data and not from the `room` prop.
  const bedrooms = bedroomText(data?.rooms?.[0]?.unitType, data?.propertyType, t)
  // Used only if there is no bedroom text. The screen reader label makes the same choice, so it
  // always matches the number shown.
  const beds = room?.totalBed ?? 0
  // Accepts a number or a numeric string. A missing value becomes 0, and text that is not a number
  // becomes NaN; neither is greater than 0, so the bathroom fact is left out.
  const bathrooms = Number(room?.numberOfBathroom ?? 0)
  return (
    <View style={styles.row}>
      <RumoraText bold numberOfLines={1} style={styles.place}>
        {places[data?.propertyType?.toLowerCase() ?? '']}
      </RumoraText>
      {(bedrooms || beds > 0) && (
        <View
          accessible
          style={styles.fact}
          {...readAs(bedrooms ? bedroomWords(bedrooms, t) : t('common.beds', { count: beds }))}
        >
          <RumoraText>{bedrooms || beds}</RumoraText>
          <Icon name="bed-outline" size={Layout.tinyIconSize} color={Colors.rumoraDarkgray} />
        </View>
      )}
      {bathrooms > 0 && (
        <View accessible style={styles.fact} {...readAs(t('common.bathrooms', { count: bathrooms }))}>
          <RumoraText>{bathrooms}</RumoraText>
          <Picture source={bath} tintColor={Colors.rumoraDarkgray} style={styles.icon} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.baseMargin,
    minHeight: 40,
    paddingHorizontal: Layout.baseMargin,
    backgroundColor: Colors.lightergray,
  },
  place: { flex: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
  icon: { width: Layout.tinyIconSize, height: Layout.tinyIconSize },
})
