import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { Picture } from '@/platform/picture'

interface SignRowProps {
  /** Pictures of the app are drawn in the colour of the row; pictures from outside keep their own colours. */
  signs: { name: string; picture: string | number }[]
  onPress: () => void
}

/** A few things that the home has. Keyboards skip the row, because "See All" above it opens the same list. */
export const SignRow = ({ signs, onPress }: SignRowProps) => (
  <RumoraPressable aria-hidden tabIndex={-1} onPress={onPress} style={styles.row}>
    {signs.map(({ name, picture }) => (
      <View key={name} style={styles.sign}>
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
  sign: { flex: 1, maxWidth: '20%', alignItems: 'center', gap: Layout.tinyMargin },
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
