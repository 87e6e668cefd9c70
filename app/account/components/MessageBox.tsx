import Ionicons from '@expo/vector-icons/Ionicons'
import { StyleSheet, View } from 'react-native'

import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'

interface MessageBoxProps {
  isVisible: boolean
  text?: string
}

/** A notice above a form. */
export function MessageBox({ isVisible, text }: MessageBoxProps) {
  if (!isVisible || !text) return null
  return (
    <View style={styles.box}>
      <Ionicons name="alert-circle-outline" size={Layout.tinyIconSize} color={Colors.rumoraRed} />
      <RumoraText size={12} style={styles.text}>
        {text}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    padding: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.rumoraBgRed,
  },
  text: { flex: 1, color: Colors.black },
})
