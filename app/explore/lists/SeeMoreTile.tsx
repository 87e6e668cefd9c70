import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

interface SeeMoreTileProps {
  /** The start of the automation label. */
  name: string
  height: number
  onPress: () => void
}

/** The last tile in a row of homes, which opens the full list. */
export function SeeMoreTile({ name, height, onPress }: SeeMoreTileProps) {
  const t = useTexts()
  return (
    <RumoraPressable onPress={onPress} style={[styles.tile, { height }]} {...generateTestLabel(`${name}-see-more`)}>
      <View style={styles.circle}>
        <Icon name="chevron-forward" size={Layout.tinyIconSize} color={Colors.white} />
      </View>
      <RumoraText bold style={styles.text}>
        {t('explore.seeOtherUnit')}
      </RumoraText>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.smallMargin,
    width: 160,
    borderRadius: Layout.baseMargin,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 34,
    height: 34,
    borderRadius: 17,
    backgroundColor: Colors.rumoraRed,
  },
  text: { color: Colors.rumoraDarkred, textAlign: 'center' },
})
