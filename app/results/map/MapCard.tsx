import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { PropertyImage } from '@/homes/PropertyImage'

import type { ListedHome } from '../list/rows'

/** A white card that lies over the map. */
export const MapCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>

interface HomeOnMapProps {
  home: ListedHome
  onPress: () => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  accessibilityLabel: string
}

export const HomeOnMap = ({ home, onPress, url, accessibilityLabel }: HomeOnMapProps) => (
  <MapCard>
    <RumoraPressable
      style={styles.home}
      pressedOpacity={0.9}
      onPress={onPress}
      url={url}
      {...generateTestLabel(accessibilityLabel)}
    >
      <PropertyImage imageURI={home.profilePicture} style={styles.photo} />
      <View style={styles.texts}>
        <RumoraText size={16} bold numberOfLines={1}>
          {home.price.convertedDirectBookPrice}
        </RumoraText>
        <RumoraText numberOfLines={1}>{home.name}</RumoraText>
      </View>
    </RumoraPressable>
  </MapCard>
)

const styles = StyleSheet.create({
  card: {
    flex: 1,
    // Leaves space for the shadow, which the carousel would cut off.
    marginBottom: Layout.smallMargin,
    borderRadius: Layout.baseMargin,
    backgroundColor: Colors.white,
    boxShadow: shadows.floating,
  },
  home: { flex: 1, overflow: 'hidden', borderRadius: Layout.baseMargin },
  photo: { flex: 1, height: undefined },
  texts: { height: 60, justifyContent: 'center', paddingHorizontal: Layout.baseMargin },
})
