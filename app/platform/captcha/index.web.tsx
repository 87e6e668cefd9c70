import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { makeUuid } from '@/core/uuid'

import type { CaptchaChallenge as Challenge } from './types'

/** Replaces the captcha service, which the browser build does not include. One press solves the challenge. */
export const CaptchaChallenge: Challenge = ({ onSolve }) => {
  const t = useTexts()
  return (
    <View style={styles.challenge}>
      <RumoraText role="heading" size={18} bold>
        {t('common.captchaQuestion')}
      </RumoraText>
      <RumoraButton
        caption={t('common.solveCaptcha')}
        onPress={() => onSolve(makeUuid())}
        accessibilityLabel="solve-button"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  challenge: { gap: Layout.baseMargin, padding: Layout.baseMargin },
})
