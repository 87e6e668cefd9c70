/*
 * Shows some content beside a button that puts a text on the clipboard and reports how that went.
 * The text is passed apart from the content, so what is shown may be laid out differently from
 * what is copied.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import { copy } from '@/platform/clipboard'

interface ToCopyProps {
  /** What lies on the clipboard then. */
  text: string
  /** Says that it does. */
  message: string
  /** The automation label of the button. */
  label: string
  /**
   * Only shown, never copied; the caller keeps it in step with the text.
   */
  children: ReactNode
}

/** A number that the guest types somewhere else, with a button that copies it. */
export function ToCopy({ text, message, label, children }: ToCopyProps) {
  const t = useTexts()
  // Success is told only after the clipboard has confirmed it; a falsy answer brings the general
  // error message.
  async function handlePress() {
    if (await copy(text)) DropdownHolder.alert('success', message)
    else DropdownHolder.alert('error', '', DEFAULT_ERROR_MESSAGE)
  }
  return (
    <View style={styles.row}>
      <View style={styles.content}>{children}</View>
      <RumoraPressable
        accessibilityLabel={label}
        testID={label}
        role="button"
        onPress={handlePress}
        style={styles.button}
      >
        <RumoraText style={styles.caption}>{t('bankTransfer.tapToCopy')}</RumoraText>
      </RumoraPressable>
    </View>
  )
}

/**
 * The content takes the width that the button leaves. The radius of 22 is half the minimum height
 * of 44, which gives round ends at that height.
 */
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
