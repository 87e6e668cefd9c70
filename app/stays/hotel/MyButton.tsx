import { StyleSheet } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'

/** A button of nothing but its text. */
export const MyButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <RumoraPressable {...generateTestLabel('my-button')} onPress={onPress} style={styles.button}>
    <RumoraText>{text}</RumoraText>
  </RumoraPressable>
)

const styles = StyleSheet.create({
  button: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: 'violet' },
})
