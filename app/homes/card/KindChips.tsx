import { StyleSheet, View } from 'react-native'

import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { readAs } from '@/components/readAs'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import sofa from '@/images/icon/sofa.svg'
import { Picture } from '@/platform/picture'

import { bedroomWords } from '../bedrooms'
import { shortTypeText } from './typeText'

interface KindChipsProps {
  propertyType?: string
  /** For example "2BR". */
  bedrooms?: string
  furnishing?: string
}

/** Shows the type, bedrooms and furnishing of a home as small chips. */
export function KindChips({ propertyType = '', bedrooms, furnishing }: KindChipsProps) {
  const t = useTexts()
  return (
    <View style={styles.chips}>
      <KindChip
        icon={propertyType.toLowerCase() === 'house' ? 'home-outline' : 'business-outline'}
        text={shortTypeText(propertyType, t)}
      />
      {bedrooms && <KindChip icon="bed-outline" text={bedrooms} words={bedroomWords(bedrooms, t)} />}
      <KindChip text={furnishing} />
    </View>
  )
}

interface KindChipProps {
  icon?: IconName
  text?: string
  words?: string
}

const KindChip = ({ icon, text, words }: KindChipProps) => (
  <View style={[styles.chip, !icon && styles.furnishing]} {...(words && readAs(words))}>
    {icon ? (
      <Icon name={icon} size={15} color={Colors.rumoraDarkgray} />
    ) : (
      <Picture source={sofa} tintColor={Colors.rumoraDarkgray} style={styles.icon} />
    )}
    <RumoraText size={10} numberOfLines={1} style={styles.text}>
      {text}
    </RumoraText>
  </View>
)

// Narrow phones get smaller paddings, so that three chips fit in one row.
const isNarrow = Layout.screenWidth < 360

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: Layout.tinyMargin },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: isNarrow ? 3 : Layout.tinyMargin,
    height: 25,
    paddingLeft: isNarrow ? 5 : 7,
    paddingRight: isNarrow ? 7 : Layout.smallMargin,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.lightergray,
  },
  // The furnishing has the longest text, so only its chip shrinks.
  furnishing: { flexShrink: 1 },
  icon: { width: 15, height: 15 },
  text: { flexShrink: 1, color: Colors.rumoraDarkgray },
})
