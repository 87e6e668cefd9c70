import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { ModalBox } from '@/components/overlays/ModalBox'
import { useTexts } from '@/core/texts/i18n'
import { MapView } from '@/platform/map'
import type { MapPosition } from '@/platform/map/types'

interface PlaceMapProps {
  location: MapPosition
  name: string
  isOpen: boolean
  onClose: () => void
}

/** A dialog with a map that shows where a home is. */
export function PlaceMap({ location, name, isOpen, onClose }: PlaceMapProps) {
  const t = useTexts()
  return (
    <ModalBox
      isOpen={isOpen}
      onClose={onClose}
      position="center"
      swipeToClose={false}
      aria-label={t('propPage.map')}
      style={styles.dialog}
    >
      <MapView
        region={{ ...location, latitudeDelta: 0.0025, longitudeDelta: 0.0025 }}
        markers={[{ coordinate: location, title: name }]}
        containerStyle={styles.map}
      />
      <RumoraPressable
        onPress={onClose}
        aria-label={t('common.Close')}
        style={styles.close}
        {...generateTestLabel('close-map')}
      >
        <Icon name="close" size={Layout.smallIconSize} color={Colors.rumoraDarkgray} />
      </RumoraPressable>
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  dialog: {
    height: 400,
    width: '90%',
    alignSelf: 'center',
    borderRadius: Layout.mediumRadius,
    borderTopLeftRadius: Layout.mediumRadius,
    borderTopRightRadius: Layout.mediumRadius,
  },
  map: { height: 400 },
  close: {
    position: 'absolute',
    top: Layout.smallMargin,
    right: Layout.smallMargin,
    width: Layout.touchSize,
    height: Layout.touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Layout.touchSize / 2,
    backgroundColor: Colors.white,
  },
})
