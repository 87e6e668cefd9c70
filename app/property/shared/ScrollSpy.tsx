import { StyleSheet, View } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { firebase } from '@/platform/firebase'

/** The sections that have a tab, with their places in the page's list. */
const tabs = [
  { key: 'detail', section: 1, event: 'click_details_tab' },
  { key: 'location', section: 2, event: 'click_location_tab' },
  { key: 'facilities', section: 4, event: 'click_facilities_tab' },
  { key: 'reviews', section: 5, event: 'click_reviews_tab' },
  { key: 'info', section: 7, event: 'click_info_tab' },
] as const

interface ScrollSpyProps {
  scrollToSection: (section: number) => void
  isLoading: boolean
  /** The section at the top of the page. */
  currentSpyIndex: number
  genId: string
  convertedPrice: string | false
  propertyName: string
  displayPrice: string
}

/** The tabs over the sections of a property's page. They follow where the user has scrolled to. */
export function ScrollSpy({ scrollToSection, isLoading, currentSpyIndex, ...property }: ScrollSpyProps) {
  const t = useTexts()

  function open({ section, event }: (typeof tabs)[number]) {
    firebase.analytics().logEvent(event, {
      screen_name: 'property_details',
      gen_id: property.genId,
      price: property.convertedPrice || 'rented_out',
      displayPrice: property.displayPrice,
      property_name: property.propertyName,
    })
    scrollToSection(section)
  }

  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(tab => {
        // At the top the first thing in sight is this bar itself.
        const isActive = tab.section === (currentSpyIndex || 1)
        return (
          <RumoraPressable
            key={tab.key}
            role="tab"
            aria-selected={isActive}
            disabled={isLoading}
            onPress={() => open(tab)}
            style={[styles.tab, isActive && styles.activeTab]}
            {...generateTestLabel(`${tab.key}-tab`)}
          >
            <RumoraText size={TEXT_SIZE} bold={isActive} numberOfLines={1} style={isActive && styles.activeTitle}>
              {t(`propPage.tabs.${tab.key}`)}
            </RumoraText>
          </RumoraPressable>
        )
      })}
    </View>
  )
}

const TEXT_SIZE = Layout.screenWidth < 414 ? 12 : 14

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 45,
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
  activeTitle: { color: Colors.rumoraRed },
})
