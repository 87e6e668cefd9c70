import Ionicons from '@expo/vector-icons/Ionicons'
import { ScrollView, StyleSheet, View } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import villa from '@/images/icon/villa.svg'
import { Picture } from '@/platform/picture'
import type { DraftProps } from '@/search/shared/useSearchDraft'

import { chooseHomeType } from '../homeDraft'

const propertyTypes = [
  { value: 'all', icon: 'grid-outline' },
  { value: 'apartment', icon: 'business-outline' },
  { value: 'house', icon: 'home-outline' },
  { value: 'villa', icon: undefined },
  { value: 'room', icon: 'bed-outline' },
  { value: 'others', icon: 'ellipsis-horizontal-circle-outline' },
] as const

export function PropertyTypes({ draft: { selectedPropertyTypes: chosen }, change }: DraftProps) {
  const t = useTexts()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.types}
    >
      {propertyTypes.map(({ value, icon }) => {
        const isOn = value === 'all' ? chosen.length === 0 : chosen.includes(value)
        const color = isOn ? Colors.rumoraRed : Colors.dimgray
        return (
          <RumoraPressable
            key={value}
            role="checkbox"
            aria-checked={isOn}
            onPress={() => change(before => chooseHomeType(before, value))}
            style={styles.type}
            {...generateTestLabel(`property-type-${value}`)}
          >
            <View style={styles.sign}>
              {icon ? (
                <Ionicons name={icon} size={Layout.smallIconSize} color={color} />
              ) : (
                <Picture source={villa} tintColor={color} style={styles.sign} />
              )}
            </View>
            <RumoraText size={12} numberOfLines={1} style={[styles.name, isOn && styles.nameOn]}>
              {t(`common.${value}`)}
            </RumoraText>
            {isOn && <View style={styles.line} />}
          </RumoraPressable>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  // The row scrolls from edge to edge of the search box.
  strip: { marginTop: Layout.smallMargin, marginHorizontal: -Layout.baseMargin },
  types: { paddingHorizontal: Layout.smallMargin },
  type: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.tinyMargin,
    minWidth: 65,
    height: 60,
    paddingHorizontal: Layout.tinyMargin,
  },
  sign: { justifyContent: 'center', width: Layout.smallIconSize, height: Layout.smallIconSize },
  name: { color: Colors.dimgray, textTransform: 'capitalize' },
  nameOn: { color: Colors.rumoraDarkred },
  line: {
    position: 'absolute',
    right: Layout.smallMargin,
    bottom: 0,
    left: Layout.smallMargin,
    height: 2,
    borderRadius: 1,
    backgroundColor: Colors.rumoraRed,
  },
})
