import { useId } from 'react'
import { StyleSheet, View } from 'react-native'

import { useTexts } from '@/core/texts/i18n'

import { RumoraButton } from './buttons/RumoraButton'
import { Icon } from './Icon'
import { Colors, Layout } from './looks/StyleConstants'
import { RumoraText } from './RumoraText'

interface FailureNoticeProps {
  message: string
  onRetry: () => unknown
}

/** A failure in a single line, for a screen that still has other content. */
export function FailureNotice({ message, onRetry }: FailureNoticeProps) {
  const t = useTexts()
  const messageId = useId()
  return (
    <View aria-live="polite" style={styles.notice}>
      <Icon name="cloud-offline-outline" size={Layout.smallIconSize} color={Colors.dimgray} />
      <RumoraText id={messageId} style={styles.message}>
        {message}
      </RumoraText>
      <RumoraButton
        type="text"
        caption={t('common.tryAgain')}
        onPress={onRetry}
        aria-describedby={messageId}
        accessibilityLabel="try-again-button"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  message: { flex: 1 },
})
