import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

import type { RoomView } from './viewRoom'

export const RoomFacts = ({ facts, size = 14 }: { facts: RoomView['facts']; size?: 14 | 16 }) => (
  <View style={styles.facts}>
    {facts.map(({ icon, label }, index) => (
      <View key={index} style={styles.fact}>
        <Icon name={icon} size={size + 2} color={Colors.dimgray} />
        <RumoraText size={size} style={styles.label}>
          {label}
        </RumoraText>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  facts: { gap: Layout.tinyMargin },
  fact: { flexDirection: 'row', gap: Layout.smallMargin },
  label: { flex: 1 },
})
