import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

interface SectionTabsProps<Tab> {
  tabs: Tab[]
  /** The key of the selected tab. Missing if the visible section has no tab. */
  activeKey?: string
  disabled?: boolean
  onPress: (tab: Tab) => void
}

/** A bar of tabs that scroll to the sections of a home's page. */
export function SectionTabs<Tab extends { key: string; title: string }>(props: SectionTabsProps<Tab>) {
  const { tabs, activeKey, disabled, onPress } = props
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(tab => {
        const isActive = tab.key === activeKey
        return (
          <RumoraPressable
            key={tab.key}
            role="tab"
            aria-selected={isActive}
            disabled={disabled}
            onPress={() => onPress(tab)}
            style={[styles.tab, isActive && styles.activeTab]}
            {...generateTestLabel(`${tab.key}-tab`)}
          >
            <RumoraText size={TEXT_SIZE} bold={isActive} numberOfLines={1} style={isActive && styles.activeTitle}>
              {tab.title}
            </RumoraText>
          </RumoraPressable>
        )
      })}
    </View>
  )
}

SectionTabs.height = 45

const TEXT_SIZE = Layout.screenWidth < 414 ? 12 : 14

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: SectionTabs.height,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
    backgroundColor: Colors.white,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 3,
    borderBottomWidth: 3,
    borderColor: Colors.transparent,
  },
  activeTab: { borderColor: Colors.rumoraRed },
  activeTitle: { color: Colors.rumoraDarkred },
})
