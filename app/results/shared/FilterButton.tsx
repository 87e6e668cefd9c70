import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

interface FilterButtonProps {
  /** The number of active filter settings. */
  count: number
  isDisabled: boolean
  onPress: () => void
}

/** The button that opens the sort and filter panel. */
export function FilterButton({ count, isDisabled, onPress }: FilterButtonProps) {
  const t = useTexts()
  return (
    <RumoraPressable
      style={styles.button}
      onPress={onPress}
      disabled={isDisabled}
      hitSlop={Layout.tinyMargin}
      {...generateTestLabel('filter-button')}
    >
      <Icon name="options-outline" size={15} color={Colors.rumoraDarkgray} />
      <RumoraText style={styles.text}>{`${t('searchPage.filter')} (${count})`}</RumoraText>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: 35,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.gray,
    borderRadius: Layout.largeRadius,
  },
  text: { color: Colors.rumoraDarkgray },
})
