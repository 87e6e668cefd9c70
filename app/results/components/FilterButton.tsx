import Ionicons from '@expo/vector-icons/Ionicons'
import { StyleSheet } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { getActiveSortFilter } from '@/search/selectors'

import { applyPanel } from '../filterActions'

/** Opens the panel to sort and filter, and says how many settings are on. */
export function FilterButton({ isDisabled }: { isDisabled: boolean }) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const count = useAppSelector(getActiveSortFilter)

  const openPanel = () =>
    RumoraSwipeModal.show({
      name: 'SortFilterModal',
      title: t('searchPage.sortFilter'),
      useNewCustomHeader: true,
      style: styles.panel,
      onSuccess: answer => dispatch(applyPanel(answer)),
    })

  return (
    <RumoraPressable
      style={styles.button}
      onPress={openPanel}
      disabled={isDisabled}
      hitSlop={Layout.tinyMargin}
      {...generateTestLabel('filter-button')}
    >
      <Ionicons name="options-outline" size={15} color={Colors.rumoraDarkgray} />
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
  panel: { maxHeight: '90%' },
})
