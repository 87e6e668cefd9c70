import { StyleSheet } from 'react-native'

import { AutocompleteHeader } from '@/components/fields/AutocompleteHeader'
import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import type { ScreenProps } from '@/core/navigation'

import { DestinationList, type Entry } from '../components/DestinationList'
import { NearMeSign } from '../components/NearMeSign'
import { popularCities, groupByCategory } from '../suggestions'
import { useDestinationPicker } from '../useDestinationPicker'

export default function AutocompleteModal({ route }: ScreenProps<'autocompleteModal'>) {
  const t = useTexts()
  const picker = useDestinationPicker(route.params)
  const { keyword, locations, isDefault, recent } = picker
  const isNearMeOffered = keyword.trim() === '' && locations.length > 0

  const sections = groupByCategory(isDefault ? popularCities(locations) : locations)
  const entries: Entry[] = sections.flatMap(({ category, data }) => [category, ...data])
  if (isDefault && recent.length > 0) entries.unshift('Recent', ...recent)

  const header = <AutocompleteHeader {...picker.input} closeText={t('common.Close')} onClose={picker.close} />

  return (
    <RumoraScreen header={header}>
      {isNearMeOffered && (
        <RumoraPressable {...generateTestLabel('near-me-button')} onPress={picker.selectNearMe} style={styles.nearMe}>
          <NearMeSign color={Colors.rumoraRed} isFindingMe={picker.isFindingMe} />
          <RumoraText size={16} style={styles.nearMeText}>
            {t('searchBox.nearYou')}
          </RumoraText>
        </RumoraPressable>
      )}
      {(!isDefault || entries.length > 0) && <DestinationList picker={picker} entries={entries} />}
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  nearMe: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: 60,
    paddingHorizontal: Layout.baseMargin,
  },
  nearMeText: { color: Colors.rumoraDarkred },
})
