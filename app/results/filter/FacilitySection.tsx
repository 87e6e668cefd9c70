import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { toggled } from '@/core/toggled'

import { FilterSection } from '../shared/FilterSection'
import { Thirds } from '../shared/Thirds'
import type { FacilityChoice } from './filterChoices'

interface FacilitySectionProps {
  title: string
  options: FacilityChoice[]
  selected: string[]
  onChange: (selected: string[]) => void
}

export function FacilitySection({ title, options, selected, onChange }: FacilitySectionProps) {
  const t = useTexts()
  return (
    <FilterSection title={title}>
      <Thirds>
        {options.map(({ label, value, picture, selectedPicture }) => {
          const isOn = selected.includes(value)
          return (
            <RumoraPressable
              key={value}
              role="checkbox"
              aria-checked={isOn}
              aria-label={t(label)}
              onPress={() => onChange(toggled(selected, value))}
              style={styles.facility}
              {...generateTestLabel(`facility-${value}`)}
            >
              <View style={[styles.circle, isOn && styles.circleOn]}>
                <RumoraImage source={isOn ? selectedPicture : picture} style={styles.picture} />
              </View>
              <RumoraText size={12} numberOfLines={2} style={[styles.label, isOn && styles.labelOn]}>
                {t(label)}
              </RumoraText>
            </RumoraPressable>
          )
        })}
      </Thirds>
    </FilterSection>
  )
}

const styles = StyleSheet.create({
  facility: { alignItems: 'center', gap: Layout.tinyMargin, minHeight: 85 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 55,
    height: 55,
    borderWidth: 1,
    borderRadius: 28,
    borderColor: Colors.gray,
  },
  circleOn: { borderColor: Colors.rumoraRed, backgroundColor: Colors.bgRed },
  picture: { width: Layout.smallIconSize, height: Layout.smallIconSize },
  label: { textAlign: 'center' },
  labelOn: { color: Colors.rumoraDarkred },
})
