import { StyleSheet } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { useTexts } from '@/core/texts/i18n'

import { useKeyboardGone } from '../shared/useKeyboardGone'

interface ResetBarProps {
  onReset: () => void
  onApply: () => void
}

export function ResetBar({ onReset, onApply }: ResetBarProps) {
  const t = useTexts()
  const keyboardGone = useKeyboardGone()
  return (
    <BottomBar style={styles.bar}>
      <RumoraButton
        type="bordered"
        caption={t('common.Reset')}
        onPress={onReset}
        style={styles.reset}
        accessibilityLabel="reset-button"
      />
      <RumoraButton
        caption={t('common.Apply')}
        onPress={async () => {
          await keyboardGone()
          onApply()
        }}
        style={styles.apply}
        accessibilityLabel="apply-button"
      />
    </BottomBar>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  reset: { flex: 1 },
  apply: { flex: 2 },
})
