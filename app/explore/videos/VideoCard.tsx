import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { PropertyImage } from '@/homes/PropertyImage'
import type { VuzarozarVideo } from '@/property/types'

interface VideoCardProps {
  video: VuzarozarVideo
  onPress: () => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  accessibilityLabel: string
}

export const VideoCard = ({ video, onPress, url, accessibilityLabel }: VideoCardProps) => (
  <RumoraPressable onPress={onPress} url={url} pressedOpacity={0.9} {...generateTestLabel(accessibilityLabel)}>
    <PropertyImage imageURI={video.imageUrl} style={styles.picture}>
      <View style={styles.shade}>
        <RumoraText bold numberOfLines={1} style={styles.text}>
          @{video.influencerUsername}
        </RumoraText>
        <View style={styles.play}>
          <Icon name="play" size={20} color={Colors.white} />
        </View>
        <View style={styles.city}>
          <Icon name="location-outline" size={15} color={Colors.white} />
          <RumoraText size={12} numberOfLines={1} style={styles.text}>
            {video.hotel.city.name?.replace('(Jogja)', '')}
          </RumoraText>
        </View>
      </View>
    </PropertyImage>
  </RumoraPressable>
)

export const VIDEO_CARD_HEIGHT = 240

const styles = StyleSheet.create({
  picture: {
    width: Math.round(Layout.screenWidth * 0.4),
    height: VIDEO_CARD_HEIGHT,
    borderRadius: Layout.baseMargin,
  },
  shade: {
    flex: 1,
    justifyContent: 'space-between',
    padding: Layout.smallMargin,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  text: { flexShrink: 1, color: Colors.white },
  play: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: Colors.rumoraRed,
  },
  city: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    maxWidth: '100%',
    height: 25,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.overlayDarkerblack,
  },
})
