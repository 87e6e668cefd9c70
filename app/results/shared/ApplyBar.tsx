import { StyleSheet } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { useTexts } from '@/core/texts/i18n'

interface ApplyBarProps {
  caption: string
  onApply: () => unknown
  onClear: () => void
  accessibilityLabel: string
}

export function ApplyBar({ caption, onApply, onClear, accessibilityLabel }: ApplyBarProps) {
  const t = useTexts()
  return (
    <BottomBar style={styles.bar}>
      <RumoraButton
        type="text"
        noFormatting
        caption={t('common.clearAll')}
        onPress={onClear}
        style={styles.clear}
        accessibilityLabel="clear-all-button"
      />
      <RumoraButton caption={caption} onPress={onApply} style={styles.apply} accessibilityLabel={accessibilityLabel} />
    </BottomBar>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  // About a third of the width, or as much as the text needs on a small phone.
  clear: { minWidth: '30%', paddingHorizontal: 0 },
  apply: { flex: 1 },
})
