import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/RumoraButton'
import { Colors, Layout } from '@/components/StyleConstants'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

interface DetailFooterProps {
  /** Stands beside the chat. */
  extension?: ReactNode
  /** Stands under both. */
  children?: ReactNode
}

/** What a guest can do about a stay at any time. */
export function DetailFooter({ extension, children }: DetailFooterProps) {
  const t = useTexts()
  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <RumoraButton
          type="bordered"
          icon="commenting-o"
          iconSize={Layout.tinyIconSize}
          caption={t('common.chatWithUs')}
          onPress={() => NavigationService.navigate('chat')}
          style={styles.button}
          accessibilityLabel="chat-with-us"
        />
        {extension && <View style={styles.button}>{extension}</View>}
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderTopLeftRadius: Layout.baseMargin,
    borderTopRightRadius: Layout.baseMargin,
    backgroundColor: Colors.white,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.1)',
  },
  // Long words take a line for themselves.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Layout.smallMargin },
  button: { flexGrow: 1, minWidth: '45%' },
})
