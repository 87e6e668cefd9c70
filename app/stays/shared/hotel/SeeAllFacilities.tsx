import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { NavigationService } from '@/core/navigation'
import type { BackendText } from '@/core/texts/backendText'
import { useTexts } from '@/core/texts/i18n'

/** A link that opens the list of all facilities of a hotel. */
export function SeeAllFacilities({ facilities }: { facilities: { name?: BackendText }[] }) {
  const t = useTexts()
  return (
    <RumoraButton
      type="text"
      caption={`${t('common.seeAll')} >`}
      noFormatting
      onPress={() => NavigationService.navigate('accommodationFacilities', { facilities })}
      style={styles.button}
      accessibilityLabel="all-amenities-button"
    />
  )
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', paddingHorizontal: 0 } })
