import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { Picture } from '@/platform/picture'

interface IconRowProps {
  /** Bundled icons (numbers) are tinted. Pictures from a URL keep their own colours. */
  items: { name: string; picture: string | number }[]
  onPress: () => void
}

/**
 * A row of facilities or furniture with icons. Keyboards and screen readers skip it, because the "See All" link above
 * it opens the same list.
 */
export const IconRow = ({ items, onPress }: IconRowProps) => (
  <RumoraPressable aria-hidden tabIndex={-1} onPress={onPress} style={styles.row}>
    {items.map(({ name, picture }) => (
      <View key={name} style={styles.item}>
        <View style={styles.circle}>
          <Picture
            source={picture}
            tintColor={typeof picture === 'number' ? Colors.rumoraDarkgray : undefined}
            style={styles.picture}
          />
        </View>
        <RumoraText size={12} numberOfLines={2} style={styles.name}>
          {name}
        </RumoraText>
      </View>
    ))}
  </RumoraPressable>
)

const styles = StyleSheet.create({
  name: { textAlign: 'center' },
  row: { flexDirection: 'row', marginHorizontal: -Layout.tinyMargin },
  item: { flex: 1, maxWidth: '20%', alignItems: 'center', gap: Layout.tinyMargin },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 55,
    height: 55,
    borderWidth: 1,
    borderRadius: 28,
    borderColor: Colors.gray,
  },
  picture: { width: Layout.smallIconSize, height: Layout.smallIconSize },
})
