import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

/** Asks guests to sign in, with buttons for sign-in and registration. */
export function SignInInvitation({ isOnRed = false }: { isOnRed?: boolean }) {
  const t = useTexts()
  return (
    <>
      <RumoraText size={16} style={[styles.text, isOnRed && styles.white]}>
        {t('account.title')}
      </RumoraText>
      <View style={styles.row}>
        <RumoraButton
          caption={t('account.register')}
          type={isOnRed ? 'flat' : 'bordered'}
          color={isOnRed ? 'white' : undefined}
          onPress={() => NavigationService.navigate('register')}
          style={styles.half}
          textStyle={isOnRed && styles.black}
          accessibilityLabel="register-button"
        />
        <RumoraButton
          caption={t('account.login')}
          onPress={() => NavigationService.navigate('login')}
          style={[styles.half, isOnRed && styles.orange]}
          textStyle={isOnRed && styles.black}
          accessibilityLabel="login-button"
        />
      </View>
    </>
  )
}

/** Shown to guests on tabs that only have personal content. */
export const InvitationPage = ({ picture }: { picture: number }) => (
  <View style={styles.page}>
    <RumoraImage source={picture} style={styles.picture} />
    <SignInInvitation />
  </View>
)

const styles = StyleSheet.create({
  text: { marginBottom: Layout.tinyMargin, paddingHorizontal: Layout.baseMargin, textAlign: 'center' },
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: Layout.smallMargin, marginBottom: Layout.tinyMargin },
  half: { flex: 1 },
  white: { color: Colors.white },
  black: { color: Colors.black },
  orange: { backgroundColor: Colors.lighterorange },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.baseMargin,
    padding: Layout.mediumMargin,
  },
  picture: { width: 150, height: 150 },
})
