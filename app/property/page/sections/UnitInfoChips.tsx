import { StyleSheet, View } from 'react-native'

import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { readAs } from '@/components/readAs'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { bedroomText, bedroomWords } from '@/homes/bedrooms'
import { roomSize } from '@/homes/roomSize'
import bathIcon from '@/images/icon/bath.svg'
import sizeIcon from '@/images/icon/size.svg'
import { Picture } from '@/platform/picture'

interface UnitInfoChipsProps {
  propertyType?: string
  sellType?: string
  rooms?: { unitType?: string | number; numberOfBathroom?: number; size?: string | number }[]
  /** In watts. */
  electricalPower?: string | number
}

/** Homes with more power than this, in watts, get a filled icon. */
const LOW_POWER = 1300

/** Shows the facts about a unit as icons with text. Unknown facts are left out. */
export function UnitInfoChips({ propertyType, sellType, rooms = [], electricalPower }: UnitInfoChipsProps) {
  const t = useTexts()
  const [room] = rooms
  if (!room) return null
  const size = roomSize(room.size ?? '')
  const bedrooms = bedroomText(room.unitType, propertyType, t)
  const bathrooms = room.numberOfBathroom ?? 0
  const power = Number(electricalPower ?? 0)
  const furnished = sellType === 'Full Furnished' ? 'propertyPage.furnished' : 'propertyPage.unfurnished'
  return (
    <View style={styles.row}>
      <InfoChip icon="home-outline" text={sellType ? t(furnished) : ''} />
      <InfoChip icon="bed-outline" text={bedrooms} words={bedroomWords(bedrooms, t)} />
      <InfoChip icon={bathIcon} text={String(bathrooms || '')} words={t('common.bathrooms', { count: bathrooms })} />
      <InfoChip icon={sizeIcon} text={size && t('propertyPage.area', { size })} />
      <InfoChip
        icon={power > LOW_POWER ? 'flash' : 'flash-outline'}
        text={power > 0 ? t('propertyPage.watt', { power }) : ''}
      />
    </View>
  )
}

interface InfoChipProps {
  icon: IconName | number
  text: string
  words?: string
}

const InfoChip = ({ icon, text, words }: InfoChipProps) =>
  text ? (
    <View accessible style={styles.chip} {...(words && readAs(words))}>
      {typeof icon === 'string' ? (
        <Icon name={icon} size={Layout.tinyIconSize} color={Colors.rumoraDarkgray} style={styles.fontIcon} />
      ) : (
        <Picture source={icon} tintColor={Colors.rumoraDarkgray} style={styles.icon} />
      )}
      <RumoraText size={12} numberOfLines={1} style={styles.text}>
        {text}
      </RumoraText>
    </View>
  ) : null

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Layout.tinyMargin, height: 40 },
  chip: { alignItems: 'center', gap: Layout.tinyMargin, flexShrink: 1 },
  icon: { width: Layout.tinyIconSize, height: Layout.tinyIconSize },
  // By default, the line height of the icon font is larger than its icons.
  fontIcon: { lineHeight: Layout.tinyIconSize },
  text: { color: Colors.rumoraDarkgray },
})
