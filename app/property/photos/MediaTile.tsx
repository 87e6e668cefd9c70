import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { PropertyImage } from '@/homes/PropertyImage'
import zoomIn from '@/images/icon/zoom-in.svg'
import { Picture } from '@/platform/picture'

interface MediaTileProps {
  url?: string
  isVideo?: boolean
  caption?: string
  onPress: () => void
  accessibilityLabel: string
}

/** A photo, or the preview picture of a video, as wide as the screen. */
export function MediaTile({ url, isVideo = false, caption, onPress, accessibilityLabel }: MediaTileProps) {
  const t = useTexts()
  const name = t(isVideo ? 'common.playVideo' : 'gallery.enlarge')
  return (
    <RumoraPressable
      onPress={onPress}
      pressedOpacity={0.9}
      aria-label={caption ? `${name}: ${caption}` : name}
      style={styles.tile}
      {...generateTestLabel(accessibilityLabel)}
    >
      <PropertyImage imageURI={url} style={styles.picture}>
        {isVideo ? (
          <View style={styles.play}>
            <Icon name="play-circle" size={80} color={Colors.white} />
          </View>
        ) : (
          <Picture source={zoomIn} style={styles.zoom} />
        )}
        {caption && (
          <RumoraText numberOfLines={2} style={styles.caption}>
            {caption}
          </RumoraText>
        )}
      </PropertyImage>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  tile: { marginBottom: Layout.baseMargin },
  picture: { height: 200 },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  zoom: { position: 'absolute', top: 10, right: 10, width: Layout.smallIconSize, height: Layout.smallIconSize },
  caption: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingVertical: Layout.tinyMargin,
    paddingHorizontal: Layout.baseMargin,
    backgroundColor: 'rgba(71, 71, 71, 0.7)',
    color: Colors.white,
  },
})
