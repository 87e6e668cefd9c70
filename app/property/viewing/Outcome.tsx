import { StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'

interface OutcomeProps {
  heading: string
  message: string
  /** Why the request was refused. */
  reason?: string
}

/** Replaces a form after it was sent: thanks the guest, or says why the request was refused. */
export function Outcome({ heading, message, reason }: OutcomeProps) {
  const t = useTexts()
  return (
    <>
      <View style={styles.outcome} aria-live="polite">
        <RumoraText role="heading" size={28} bold style={styles.centred}>
          {heading}
        </RumoraText>
        {reason !== undefined && (
          <RumoraText size={16} style={styles.centred}>
            {reasonText(reason, t)}
          </RumoraText>
        )}
        <RumoraText size={16} style={styles.centred}>
          {message}
        </RumoraText>
      </View>
      {reason === undefined && (
        <BottomBar>
          <RumoraButton
            caption={t('common.prevScreen')}
            onPress={NavigationService.goBack}
            accessibilityLabel="previous-screen-button"
          />
        </BottomBar>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  outcome: { flex: 1, justifyContent: 'center', gap: Layout.baseMargin, padding: Layout.hugeMargin },
  centred: { textAlign: 'center' },
})
