import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

/** The background of the selected tab and its content. */
export const TAB_BACKGROUND = '#F2F2F2'

interface PageTabProps<Id> {
  onChangeTab: (id: Id) => void
  id: Id
  title: string
  isSelected: boolean
}

/** A tab inside a section of a home's page, used as `<RumoraTab customTab={PageTab}>`. */
export const PageTab = <Id extends string>({ onChangeTab, id, title, isSelected }: PageTabProps<Id>) => (
  <RumoraPressable
    role="tab"
    aria-selected={isSelected}
    pressedOpacity={1}
    onPress={() => onChangeTab(id)}
    style={[styles.tab, isSelected && styles.selected]}
    {...generateTestLabel(`${id}-tab`)}
  >
    <RumoraText bold={isSelected} numberOfLines={1}>
      {title}
    </RumoraText>
  </RumoraPressable>
)

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: Layout.controlHeight,
    backgroundColor: '#E2E2E2',
  },
  selected: { backgroundColor: TAB_BACKGROUND },
})
