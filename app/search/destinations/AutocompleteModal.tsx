import { AutocompleteHeader } from '@/components/fields/AutocompleteHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { DestinationList, type DestinationEntry } from '../shared/DestinationList'
import { NearMeRow } from '../shared/NearMeRow'
import { popularCities, groupByCategory } from './suggestions'
import { useDestinationPicker } from './useDestinationPicker'

export default function AutocompleteModal({ route }: ScreenProps<'autocompleteModal'>) {
  const t = useTexts()
  const picker = useDestinationPicker(route.params)
  const { keyword, locations, isDefault, recent } = picker
  const isNearMeOffered = keyword.trim() === '' && locations.length > 0

  const sections = groupByCategory(isDefault ? popularCities(locations) : locations)
  const entries: DestinationEntry[] = sections.flatMap(({ category, data }) => [category, ...data])
  if (isDefault && recent.length > 0) entries.unshift('Recent', ...recent)

  const header = <AutocompleteHeader {...picker.input} closeText={t('common.Close')} onClose={picker.close} />

  return (
    <RumoraScreen header={header}>
      {isNearMeOffered && <NearMeRow isFindingMe={picker.isFindingMe} onPress={picker.selectNearMe} />}
      {(!isDefault || entries.length > 0) && <DestinationList picker={picker} entries={entries} />}
    </RumoraScreen>
  )
}
