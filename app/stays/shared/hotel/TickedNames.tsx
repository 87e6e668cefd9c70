import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

/** Facilities or amenities in two columns, each with a tick. */
export function TickedNames({ names, isIncluded = false }: { names: string[]; isIncluded?: boolean }) {
  return (
    <View style={styles.names}>
      {names.filter(Boolean).map((name, index) => (
        <View key={index} style={styles.name}>
          <Icon
            name={isIncluded ? 'checkmark-circle' : 'checkmark'}
            size={15}
            color={isIncluded ? Colors.green : Colors.black}
          />
          <RumoraText size={12} style={styles.text}>
            {name}
          </RumoraText>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Layout.smallMargin },
  name: { flexDirection: 'row', gap: Layout.tinyMargin, width: '50%', paddingRight: Layout.smallMargin },
  text: { flex: 1 },
})
