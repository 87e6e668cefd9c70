import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import bandung from '@/images/cities/bandung.png'
import bekasi from '@/images/cities/bekasi.png'
import bogor from '@/images/cities/bogor.png'
import jakarta from '@/images/cities/jakarta.png'
import surabaya from '@/images/cities/surabaya.png'
import tangerang from '@/images/cities/tangerang.png'
import { Picture } from '@/platform/picture'

import type { SearchLocation } from '../types'
import { NearMeIcon } from './NearMeIcon'

const cityTilePictures: Record<string, number> = { jakarta, tangerang, bekasi, bandung, surabaya, bogor }

interface CityTilesProps {
  cities: SearchLocation[]
  onSelect: (city: SearchLocation) => void
  isFindingMe: boolean
  onSelectNearMe: () => void
}

export function CityTiles({ cities, onSelect, isFindingMe, onSelectNearMe }: CityTilesProps) {
  const t = useTexts()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.tiles}
    >
      <Tile name={t('searchBox.aroundMe')} onPress={onSelectNearMe} accessibilityLabel="near-me-button">
        <View style={[styles.picture, styles.nearMe]}>
          <NearMeIcon color={Colors.rumoraDarkred} isFindingMe={isFindingMe} />
        </View>
      </Tile>
      {cities.map(city => {
        const { id, name, hl_name = name } = city
        const key = hl_name.toLowerCase()
        return (
          <Tile key={id} name={hl_name} onPress={() => onSelect(city)} accessibilityLabel={key}>
            <Picture source={cityTilePictures[key] ?? ''} style={styles.picture} />
          </Tile>
        )
      })}
    </ScrollView>
  )
}

interface TileProps {
  name: string
  onPress: () => void
  accessibilityLabel: string
  children: ReactNode
}

function Tile({ name, onPress, accessibilityLabel, children }: TileProps) {
  return (
    <RumoraPressable {...generateTestLabel(accessibilityLabel)} onPress={onPress} style={styles.tile}>
      {children}
      <RumoraText size={12} numberOfLines={1}>
        {name}
      </RumoraText>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  tiles: { gap: Layout.smallMargin, paddingTop: Layout.tinyMargin, paddingHorizontal: Layout.baseMargin },
  tile: { alignItems: 'center', gap: Layout.tinyMargin, width: 90 },
  picture: { width: 90, height: 70, borderRadius: Layout.mediumRadius, backgroundColor: Colors.bgGray },
  nearMe: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.rumoraRed,
    backgroundColor: Colors.rumoraLightRed,
  },
})
