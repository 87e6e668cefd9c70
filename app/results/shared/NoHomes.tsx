import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { MessageView } from '@/components/MessageView'
import { useTexts } from '@/core/texts/i18n'

interface NoHomesProps {
  /** Resets the filter. Omitted if no filter is active. */
  onReset?: () => void
  /** Additional buttons. */
  children?: ReactNode
}

/** A message that no homes were found. */
export function NoHomes({ onReset, children }: NoHomesProps) {
  const t = useTexts()
  return (
    <MessageView icon="search-outline" message={t('searchPage.noAcc')}>
      {onReset && (
        <RumoraButton
          caption={t('searchPage.resetFilter')}
          onPress={onReset}
          style={styles.button}
          accessibilityLabel="reset-filter-button"
        />
      )}
      {children}
    </MessageView>
  )
}

const styles = StyleSheet.create({
  button: { minWidth: 220 },
})
