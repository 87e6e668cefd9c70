import { Platform, StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { useRemoteConfig } from '@/platform/remoteConfig'
import type { SignInProvider } from '@/platform/socialSignIn/types'

/** On iPhones, the sign-in with Apple needs iOS 13. On all other devices, it is a web page. */
const hasApple = () => !Layout.isIOS || parseInt(String(Platform.Version), 10) >= 13

interface SocialButtonsProps {
  onPress: (provider: SignInProvider) => unknown
}

export function SocialButtons({ onPress }: SocialButtonsProps) {
  const t = useTexts()
  const isGoogleHidden = useRemoteConfig('hideGoogleSSO')
  return (
    <>
      {!isGoogleHidden && (
        <RumoraButton
          color="google"
          icon="google"
          caption={t('account.google')}
          onPress={() => onPress('google')}
          accessibilityLabel="google-login-button"
        />
      )}
      <RumoraButton
        color="facebook"
        icon="facebook"
        caption={t('account.facebook')}
        onPress={() => onPress('facebook')}
        accessibilityLabel="facebook-login-button"
      />
      {hasApple() && (
        <RumoraButton
          icon="apple"
          caption={t('account.apple')}
          onPress={() => onPress('apple')}
          style={styles.apple}
          accessibilityLabel="apple-login-button"
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({ apple: { backgroundColor: Colors.black } })
