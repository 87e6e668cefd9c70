import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { NearMeSign } from '../destinations/NearMeSign'

interface NearMeRowProps {
  isFindingMe: boolean
  onPress: () => void
}

/** Searches around the user. */
export function NearMeRow({ isFindingMe, onPress }: NearMeRowProps) {
  const t = useTexts()
  return (
    <RumoraPressable {...generateTestLabel('near-me-button')} onPress={onPress} style={styles.row}>
      <NearMeSign color={Colors.rumoraRed} isFindingMe={isFindingMe} />
      <RumoraText size={16} style={styles.text}>
        {t('searchBox.nearYou')}
      </RumoraText>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: 60,
    paddingHorizontal: Layout.baseMargin,
  },
  text: { color: Colors.rumoraDarkred },
})
