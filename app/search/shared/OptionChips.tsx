import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Chip } from '@/components/buttons/Chip'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useTexts, type PlainTextKey } from '@/core/texts/i18n'
import sofa from '@/images/icon/sofa.svg'
import { Picture } from '@/platform/picture'

import type { SellType, UnitType } from '../types'
import { possibleSellTypes, toggleOption } from './searchDraft'
import type { DraftProps } from './useSearchDraft'

export interface Option<Value> {
  value: Value | 'all'
  text: PlainTextKey
  /** The start of the automation label, such as "2-br". */
  name: string
  badge?: PlainTextKey
}

interface OptionChipsProps<Value> {
  /** The name of the row for screen readers. */
  label: PlainTextKey
  options: Option<Value>[]
  /** The chosen values. An empty list means all. */
  chosen: Value[]
  onChoose: (value: Value | 'all') => void
  /** The end of the automation labels, such as "unit-types-daily". */
  group: string
  style?: StyleProp<ViewStyle>
}

export const OptionChips = <Value extends string>({
  label,
  options,
  chosen,
  onChoose,
  group,
  style = styles.chips,
}: OptionChipsProps<Value>) => {
  const t = useTexts()
  return (
    <ScrollView
      horizontal
      role="group"
      aria-label={t(label)}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={style}
    >
      {options.map(({ value, text, name, badge }) => (
        <Chip
          key={value}
          text={t(text)}
          badge={badge && t(badge)}
          isOn={value === 'all' ? chosen.length === 0 : chosen.includes(value)}
          onPress={() => onChoose(value)}
          accessibilityLabel={`${name}-${group}`}
        />
      ))}
    </ScrollView>
  )
}

export const unitTypes: Option<UnitType>[] = [
  { value: 'all', text: 'common.All', name: 'all' },
  { value: 'studio', text: 'unitTypes.studio', name: 'studio' },
  { value: '1', text: 'unitTypes.1', name: '1-br' },
  { value: '2', text: 'unitTypes.2', name: '2-br' },
  { value: '3', text: 'unitTypes.3', name: '3-br' },
]

export const UnitTypeRow = ({ draft, change }: DraftProps) => (
  <OptionRow icon={<Icon name="bed-outline" size={Layout.tinyIconSize} color={Colors.dimgray} />}>
    <OptionChips
      label="searchBox.bedrooms"
      options={unitTypes}
      chosen={draft.selectedUnitTypes}
      onChoose={value =>
        change(before => ({ ...before, selectedUnitTypes: toggleOption(before.selectedUnitTypes, value) }))
      }
      group={`unit-types-${draft.stayDurationType}`}
    />
  </OptionRow>
)

const sellTypes: Option<SellType>[] = [
  { value: 'all', text: 'common.All', name: 'all' },
  { value: 'Full Furnished', text: 'sellTypes.Full Furnished', name: 'full-furnished' },
  { value: 'Unfurnished', text: 'sellTypes.Unfurnished', name: 'unfurnished' },
]

export const SellTypeRow = ({ draft, change }: DraftProps) => (
  <OptionRow icon={<Picture source={sofa} tintColor={Colors.dimgray} style={styles.sofa} />}>
    <OptionChips
      label="searchPage.furnishType"
      options={draft.stayDurationType === 'daily' ? sellTypes.slice(0, 2) : sellTypes}
      chosen={possibleSellTypes(draft)}
      onChoose={value =>
        change(before => ({ ...before, selectedSellTypes: toggleOption(before.selectedSellTypes, value) }))
      }
      group={`sell-types-${draft.stayDurationType}`}
    />
  </OptionRow>
)

export const OptionRow = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.icon}>{icon}</View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  // Lets the chips scroll to the right edge of the form, past its padding.
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -Layout.baseMargin },
  icon: { alignItems: 'center', width: 35 },
  sofa: { width: Layout.tinyIconSize, height: Layout.tinyIconSize },
  chips: { gap: Layout.tinyMargin, paddingVertical: Layout.tinyMargin, paddingRight: Layout.baseMargin },
})
