import { StyleSheet, View } from 'react-native'

import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import city from '@/images/icon/city.svg'
import { Picture } from '@/platform/picture'

const categoryIcons: Record<string, IconName> = {
  recent: 'time-outline',
  area: 'map-outline',
  building: 'business-outline',
  apartment: 'business-outline',
  kompleks: 'home-outline',
  landmark: 'flag-outline',
  region: 'compass-outline',
  property: 'key-outline',
  google: 'ellipsis-horizontal-circle-outline',
  others: 'ellipsis-horizontal-circle-outline',
}

export function CategoryIcon({ category, isOnCard }: { category: string; isOnCard: boolean }) {
  const name = category.toLowerCase()
  const size = isOnCard ? Layout.smallIconSize : name === 'recent' ? Layout.tinyIconSize : Layout.baseIconSize
  const color = isOnCard ? Colors.rumoraRed : Colors.rumoraDarkgray
  const icon = isOnCard && name === 'google' ? 'location-outline' : (categoryIcons[name] ?? 'compass-outline')
  return (
    <View style={styles.slot}>
      {name === 'city' ? (
        <Picture source={city} tintColor={color} style={{ width: size, height: size }} />
      ) : (
        <Icon name={icon} size={size} color={color} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  slot: { alignItems: 'center', width: Layout.baseIconSize },
})
