import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

interface NamedRowProps {
  name: string
  icon?: 'checkmark' | 'remove'
  isLarge?: boolean
}

/** A row with an icon and the name of a facility, a piece of furniture or a bed. */
export const NamedRow = ({ name, icon = 'checkmark', isLarge = false }: NamedRowProps) => (
  <View style={[styles.row, isLarge && styles.large]}>
    <Icon name={icon} size={Layout.tinyIconSize} color={Colors.rumoraRed} />
    <RumoraText size={isLarge ? 16 : 14} style={styles.name}>
      {name}
    </RumoraText>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin, minHeight: 30 },
  large: { minHeight: Layout.controlHeight, paddingHorizontal: Layout.baseMargin },
  name: { flex: 1, color: Colors.rumoraDarkgray },
})
