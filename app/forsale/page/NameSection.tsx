import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { placeInBuilding } from '@/homes/placeInBuilding'
import { copy } from '@/platform/clipboard'
import { VideoPlayer } from '@/platform/video'

import type { BuySellProperty } from '../types'

/** The name, the id and the developer's logo. Before the record has loaded, only the name is known. */
export function NameSection({ name = '', genId, developerLogo }: Partial<BuySellProperty>) {
  const t = useTexts()

  async function copyPropertyId(id: string) {
    if (await copy(id)) DropdownHolder.alert('success', t('propPage.propIdCopied'))
  }

  return (
    <View style={[styles.section, styles.row]}>
      <View style={styles.names}>
        <RumoraText role="heading" size={18} bold numberOfLines={2}>
          {name}
        </RumoraText>
        {genId && (
          <RumoraPressable
            onPress={() => copyPropertyId(genId)}
            hitSlop={12}
            style={styles.id}
            {...generateTestLabel('copy-property-id')}
          >
            <RumoraText style={styles.quiet}>{`${t('common.propId')}: ${genId}`}</RumoraText>
            <Icon name="copy-outline" size={15} color={Colors.rumoraRed} />
          </RumoraPressable>
        )}
      </View>
      {Boolean(developerLogo) && <RumoraImage source={developerLogo ?? ''} style={styles.logo} />}
    </View>
  )
}

/** The building, tower and floor of the home, and a video. */
export function BuildingSection({ property: { building, tower, floor, videoLink } }: { property: BuySellProperty }) {
  const t = useTexts()
  const [isPaused, setIsPaused] = useState(true)
  if (!building?.name && !videoLink) return null
  const places = placeInBuilding({ tower, floor }, t)
  return (
    <View style={styles.section}>
      {building?.name && (
        <>
          <RumoraText bold>{building.name}</RumoraText>
          {places.length > 0 && <RumoraText>{places.join(' - ')}</RumoraText>}
        </>
      )}
      {videoLink && <VideoPlayer url={videoLink} isPaused={isPaused} onPause={setIsPaused} style={styles.video} />}
    </View>
  )
}

const styles = StyleSheet.create({
  section: {
    gap: Layout.tinyMargin,
    padding: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', gap: Layout.baseMargin },
  names: { flex: 1, gap: Layout.tinyMargin },
  id: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Layout.tinyMargin },
  quiet: { color: Colors.dimgray },
  logo: { width: 40, height: 40 },
  video: { height: 250, marginTop: Layout.smallMargin },
})
