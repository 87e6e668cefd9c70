import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

/** A dialog that users must confirm when the backend requires a new password from them. */
export function ForceChangePasswordModal() {
  const t = useTexts()
  const user = useAppSelector(state => state.userReducer.userData)
  /** The key of the session in which the user has confirmed the dialog. The next session shows the dialog again. */
  const [sessionKey, setSessionKey] = useState<string>()
  const isVisible = Boolean(user?.isPasswordExists && user.needUpdatePass) && user?.key !== sessionKey

  return (
    <ModalBox
      isOpen={isVisible}
      onClose={() => undefined}
      position="center"
      backdropPressToClose={false}
      swipeToClose={false}
      style={styles.box}
      aria-label={t('password.title')}
    >
      <RumoraText size={14} bold style={styles.message}>
        {t('password.forceChangePassword')}
      </RumoraText>
      <RumoraButton
        caption={t('password.title')}
        onPress={() => NavigationService.navigate('changePassword', { forceUpdate: true }) && setSessionKey(user?.key)}
        accessibilityLabel="change-password-button"
      />
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  box: {
    width: '80%',
    gap: Layout.mediumMargin,
    padding: Layout.mediumMargin,
    borderRadius: Layout.mediumRadius,
    borderTopLeftRadius: Layout.mediumRadius,
    borderTopRightRadius: Layout.mediumRadius,
  },
  message: { textAlign: 'center' },
})
