import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { NearMeIcon } from '../destinations/NearMeIcon'

interface NearMeRowProps {
  isFindingMe: boolean
  onPress: () => void
}

/** A row that selects the user's position as the destination. */
export function NearMeRow({ isFindingMe, onPress }: NearMeRowProps) {
  const t = useTexts()
  return (
    <RumoraPressable {...generateTestLabel('near-me-button')} onPress={onPress} style={styles.row}>
      <NearMeIcon color={Colors.rumoraRed} isFindingMe={isFindingMe} />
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
