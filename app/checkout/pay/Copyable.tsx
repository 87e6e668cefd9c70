import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { copyText } from '@/components/copyText'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

interface CopyableProps {
  /** The text that is copied. */
  text: string
  /** The message that appears after copying. */
  message: string
  /** The automation label of the button. */
  label: string
  children: ReactNode
}

/** Shows content such as an account number, with a button that copies it. */
export function Copyable({ text, message, label, children }: CopyableProps) {
  const t = useTexts()
  return (
    <View style={styles.row}>
      <View style={styles.content}>{children}</View>
      <RumoraPressable
        {...generateTestLabel(label)}
        role="button"
        aria-label={`${t('bankTransfer.tapToCopy')}: ${text}`}
        onPress={() => copyText(text, message)}
        style={styles.button}
      >
        <RumoraText style={styles.caption}>{t('bankTransfer.tapToCopy')}</RumoraText>
      </RumoraPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  content: { flex: 1 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 58,
    minHeight: 44,
    paddingHorizontal: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.gray,
  },
  caption: { color: Colors.dimgray },
})
