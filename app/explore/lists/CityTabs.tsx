import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { RumoraTab, TabPage } from '@/components/buttons/RumoraTab'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { inTitleCase } from '@/core/titleCase'

import { tabTitles } from './tabTitles'

interface CityTabsProps<Group> {
  /** The start of the automation labels. */
  name: string
  groups: Group[]
  onChange?: (city: string) => void
  /** Shows the full names of the cities, not only their first words. */
  hasLongTitles?: boolean
  /** Renders the content of the selected city. */
  children: (group: Group) => ReactNode
}

/** A list with a tab for each city. Jakarta is selected at first, or the first city if Jakarta is missing. */
export function CityTabs<Group extends { name: string }>(props: CityTabsProps<Group>) {
  const { name: section, groups, onChange, hasLongTitles, children } = props
  const names = groups.map(({ name }) => name)
  const titles = hasLongTitles ? names : tabTitles(names)
  return (
    <RumoraTab
      scrollable
      selectedTab="Jakarta"
      onChangeTab={onChange}
      customTab={({ onChangeTab, id, title, isSelected }) => (
        <RumoraPressable
          role="tab"
          aria-selected={isSelected}
          onPress={() => onChangeTab(id)}
          pressedOpacity={1}
          hitSlop={Layout.tinyMargin}
          style={[styles.tab, isSelected && styles.selected]}
          {...generateTestLabel(`${section}-tab-${id}`)}
        >
          <RumoraText size={16} bold={isSelected} numberOfLines={1} style={isSelected && styles.selectedText}>
            {inTitleCase(title)}
          </RumoraText>
        </RumoraPressable>
      )}
    >
      {groups.map((group, index) => (
        <TabPage key={group.name} id={group.name} title={titles[index] ?? group.name}>
          {children(group)}
        </TabPage>
      ))}
    </RumoraTab>
  )
}

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 100,
    height: 36,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  selected: { backgroundColor: Colors.rumoraRed },
  selectedText: { color: Colors.white },
})
