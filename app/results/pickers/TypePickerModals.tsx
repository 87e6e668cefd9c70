import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import { Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { useTexts } from '@/core/texts/i18n'
import { toggleOption } from '@/search/shared/searchDraft'

export function FurnishedTypeModal(props: ContentProps<'FurnishedType'>) {
  const { sellTypes, selectedSellTypes, stayDurationType, onSuccess } = props
  // Daily stays are always furnished.
  const options = sellTypes.filter(({ value }) => stayDurationType !== 'daily' || value !== 'Unfurnished')
  return <TypePicker options={options} selected={selectedSellTypes} onSuccess={onSuccess} />
}

export function UnitTypeModal({ unitTypes, selectedUnitTypes, onSuccess }: ContentProps<'UnitType'>) {
  return <TypePicker options={unitTypes} selected={selectedUnitTypes} onSuccess={onSuccess} />
}

export function PropertyTypeModal({ propertyTypes, selectedPropertyTypes, onSuccess }: ContentProps<'PropertyType'>) {
  return <TypePicker options={propertyTypes} selected={selectedPropertyTypes} onSuccess={onSuccess} />
}

interface TypePickerProps {
  options: { value: string; text: string }[]
  /** The selected values. An empty list means "all". */
  selected: string[]
  onSuccess: (selected: string[]) => void
}

function TypePicker({ options, selected, onSuccess }: TypePickerProps) {
  const t = useTexts()
  const [ticked, setTicked] = useState(selected)
  return (
    <>
      <ScrollView contentContainerStyle={styles.options}>
        {options.map(({ value, text }) => (
          <RumoraCheckbox
            key={value}
            label={text}
            checked={value === 'all' ? ticked.length === 0 : ticked.includes(value)}
            onChange={() => setTicked(toggleOption(ticked, value))}
            accessibilityLabel={`${value}-option`}
          />
        ))}
      </ScrollView>
      <BottomBar>
        <RumoraButton
          caption={t('common.Choose')}
          onPress={() => onSuccess(ticked)}
          accessibilityLabel="choose-types-button"
        />
      </BottomBar>
    </>
  )
}

const styles = StyleSheet.create({
  options: { paddingHorizontal: Layout.baseMargin },
})
