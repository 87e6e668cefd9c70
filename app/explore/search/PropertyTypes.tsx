import { ScrollView, StyleSheet } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import villa from '@/images/icon/villa.svg'
import { PropertyTypeTab } from '@/search/shared/PropertyTypeTab'
import type { DraftProps } from '@/search/shared/useSearchDraft'

import { chooseHomeType } from './homeDraft'

const propertyTypes = [
  { value: 'all', icon: 'grid-outline' },
  { value: 'apartment', icon: 'business-outline' },
  { value: 'house', icon: 'home-outline' },
  { value: 'villa', icon: villa },
  { value: 'room', icon: 'bed-outline' },
  { value: 'others', icon: 'ellipsis-horizontal-circle-outline' },
] as const

export function PropertyTypes({ draft: { selectedPropertyTypes: chosen }, change }: DraftProps) {
  const t = useTexts()
  return (
    <ScrollView
      horizontal
      role="group"
      aria-label={t('searchBox.propertyType')}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.types}
    >
      {propertyTypes.map(({ value, icon }) => {
        const isOn = value === 'all' ? chosen.length === 0 : chosen.includes(value)
        return (
          <PropertyTypeTab
            key={value}
            icon={icon}
            name={t(`common.${value}`)}
            isOn={isOn}
            onPress={() => change(before => chooseHomeType(before, value))}
            accessibilityLabel={`property-type-${value}`}
          />
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  // Lets the row scroll from edge to edge of the search box, past its padding.
  strip: { marginTop: Layout.smallMargin, marginHorizontal: -Layout.baseMargin },
  types: { paddingHorizontal: Layout.smallMargin },
})
