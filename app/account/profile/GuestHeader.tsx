import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { RumoraButton } from '@/components/RumoraButton'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import wave from '@/images/wave.svg'

import { SocialButtons } from '../signIn/SocialButtons'

/** The ways to an account. */
export function GuestHeader({ onSocialSignIn }: { onSocialSignIn: ComponentProps<typeof SocialButtons>['onPress'] }) {
  const t = useTexts()
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.header, { paddingTop: Math.max(WAVE_HEIGHT, top) + Layout.smallMargin }]}>
      <RumoraImage source={wave} resizeMode="stretch" style={styles.wave} />
      <RumoraText size={16} style={styles.invitation}>
        {t('account.title')}
      </RumoraText>
      <View style={styles.row}>
        <RumoraButton
          caption={t('account.register')}
          color="white"
          onPress={() => NavigationService.navigate('register')}
          style={styles.half}
          textStyle={styles.black}
          accessibilityLabel="register-button"
        />
        <RumoraButton
          caption={t('account.login')}
          onPress={() => NavigationService.navigate('login')}
          style={[styles.half, styles.login]}
          textStyle={styles.black}
          accessibilityLabel="login-button"
        />
      </View>
      <SocialButtons onPress={onSocialSignIn} />
    </View>
  )
}

const WAVE_HEIGHT = 45

const styles = StyleSheet.create({
  header: {
    gap: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    paddingBottom: Layout.mediumMargin,
    backgroundColor: Colors.rumoraRed,
  },
  wave: { position: 'absolute', top: 0, right: 0, left: 0, height: WAVE_HEIGHT },
  invitation: {
    marginBottom: Layout.tinyMargin,
    paddingHorizontal: Layout.baseMargin,
    textAlign: 'center',
    color: Colors.white,
  },
  row: { flexDirection: 'row', gap: Layout.smallMargin, marginBottom: Layout.tinyMargin },
  half: { flex: 1 },
  login: { backgroundColor: Colors.lighterorange },
  black: { color: Colors.black },
})
