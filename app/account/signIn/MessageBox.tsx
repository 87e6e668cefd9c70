import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts, type PlainTextKey } from '@/core/texts/i18n'

type MessageBoxProps = { isVisible: boolean } & (
  | { text?: string; translate?: false }
  /** With `translate`, `text` is the key of a translated text. */
  | { text: PlainTextKey; translate: true }
)

/** A notice above a form. */
export function MessageBox({ isVisible, text, translate }: MessageBoxProps) {
  const t = useTexts()
  if (!isVisible || !text) return null
  return (
    <View style={styles.box}>
      <Icon name="alert-circle-outline" size={Layout.tinyIconSize} color={Colors.rumoraRed} />
      <RumoraText size={12} style={styles.text}>
        {translate ? t(text) : text}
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
