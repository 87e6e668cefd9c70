import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { Picture } from '@/platform/picture'

interface EquipmentBoxProps {
  title: string
  /** The text of the link to the full list. */
  link?: string
  items: { name: string; picture: number | string }[]
  onPress: () => void
  accessibilityLabel: string
}

/** A row with some facilities or furniture. Pressing the row opens the full list. */
export const EquipmentBox = ({ title, link, items, onPress, accessibilityLabel }: EquipmentBoxProps) => (
  <RumoraPressable onPress={onPress} style={styles.box} {...generateTestLabel(accessibilityLabel)}>
    <View style={styles.header}>
      <RumoraText>{title}</RumoraText>
      {link && (
        <RumoraText bold style={styles.link}>
          {link}
        </RumoraText>
      )}
    </View>
    <View style={styles.items}>
      {items.map(({ name, picture }) => (
        <View key={name} style={styles.item}>
          <Picture source={picture} contentFit="contain" style={styles.picture} />
          <RumoraText size={12} numberOfLines={2} style={styles.name}>
            {name}
          </RumoraText>
        </View>
      ))}
    </View>
  </RumoraPressable>
)

const styles = StyleSheet.create({
  box: { paddingBottom: Layout.baseMargin },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: Layout.controlHeight,
  },
  link: { color: Colors.rumoraDarkred },
  items: { flexDirection: 'row', marginHorizontal: -Layout.tinyMargin },
  item: { flex: 1, minWidth: 0, alignItems: 'center', gap: Layout.tinyMargin },
  picture: { width: 25, height: 25 },
  name: { textAlign: 'center' },
})
