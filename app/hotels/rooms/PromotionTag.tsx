import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

/** A small label for a promotion. Renders nothing for an empty text. */
export const PromotionTag = ({ text }: { text: string }) =>
  text !== '' && (
    <View style={styles.tag}>
      <RumoraText size={10} style={styles.text}>
        {text}
      </RumoraText>
    </View>
  )

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: 3,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: 5,
    backgroundColor: '#2A7A35',
  },
  text: { color: Colors.white },
})
