import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { RumoraTextbox } from '@/components/fields/RumoraTextbox'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay'
import { RumoraFloatingModal } from '@/components/overlays/RumoraFloatingModal'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'
import { askUser } from '@/platform/systemQuestion'

import { requestDeleteAccount } from '../session/sessionActions'
import { PasswordEye } from '../signIn/PasswordEye'

const DELETION_TITLE = 'account-deletion-title'

/** Opens a dialog in which the user has to confirm the deletion of the account. */
export function showAccountDeletion(hasPassword: boolean) {
  dismissKeyboard()
  RumoraFloatingModal.show({
    content: <AccountDeletion />,
    titleId: DELETION_TITLE,
    style: [styles.box, !hasPassword && styles.withoutPassword],
    contentStyle: styles.content,
  })
}

function AccountDeletion() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const isLoggedIn = useAppSelector(state => state.userReducer.isLoggedIn)
  const hasPassword = useAppSelector(state => state.userReducer.userData?.isPasswordExists === true)
  const [password, setPassword] = useState('')
  const [isVisible, setIsVisible] = useState(false)
  const [isDeleting, setIsDeleting] = useState(false)

  // Closes the dialog when the session ends, for example after the deletion.
  useEffect(() => {
    if (isLoggedIn) return
    RumoraFloatingModal.hide()
    NavigationService.navigate('Profile')
  }, [isLoggedIn])

  async function handleConfirmDelete() {
    if (isDeleting) return
    setIsDeleting(true)
    const result = await dispatch(requestDeleteAccount(password))
    setIsDeleting(false)
    if (result.status === 'failed') DropdownHolder.alert('error', '', result.reason)
    else askUser({ title: t('profile.successDeleteAcc'), message: t('profile.successDeleteAccMsg') })
  }

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <RumoraPressable
          style={styles.close}
          onPress={RumoraFloatingModal.hide}
          aria-label={t('common.Close')}
          {...generateTestLabel('close-button')}
        >
          <Icon name="close" size={Layout.smallIconSize} color={Colors.black} />
        </RumoraPressable>
        <RumoraText id={DELETION_TITLE} role="heading" size={16} bold style={styles.text}>
          {t('profile.confDeletionTitle')}
        </RumoraText>
        <RumoraText style={styles.text}>{t('profile.confDeletionMsg')}</RumoraText>
        {hasPassword && (
          <RumoraTextbox
            placeholder={t('common.insertPass')}
            value={password}
            onChangeText={setPassword}
            secureTextEntry={!isVisible}
            autoCapitalize="none"
            autoComplete="current-password"
            maxLength={48}
            selectTextOnFocus
            onSubmitEditing={handleConfirmDelete}
            bordered
            containerStyle={styles.password}
            accessibilityLabel="password-input"
          >
            <PasswordEye isVisible={isVisible} onChange={setIsVisible} />
          </RumoraTextbox>
        )}
        <RumoraButton
          caption={t('profile.deleteAcc')}
          onPress={handleConfirmDelete}
          accessibilityLabel="confirm-deletion-button"
        />
        <RumoraButton
          type="text"
          caption={t('common.back')}
          noFormatting
          onPress={RumoraFloatingModal.hide}
          accessibilityLabel="keep-account-button"
        />
      </ScrollView>
      <LoadingOverlay isVisible={isDeleting} />
    </>
  )
}

const square = { borderTopLeftRadius: 0, borderTopRightRadius: 0 }

const styles = StyleSheet.create({
  // On narrow phones the text needs more lines, and the box becomes higher.
  box: { width: Layout.screenWidth - 2 * Layout.baseMargin, height: 'auto', minHeight: 340, ...square },
  withoutPassword: { minHeight: 340 - Layout.controlHeight - 2 * Layout.tinyMargin - Layout.smallMargin },
  content: { ...square, flexBasis: 'auto' },
  page: { flexGrow: 1, gap: Layout.smallMargin, paddingHorizontal: Layout.baseMargin },
  close: {
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: Layout.touchSize,
    height: Layout.touchSize,
    marginBottom: -Layout.smallMargin,
  },
  text: { textAlign: 'center' },
  password: { marginVertical: Layout.tinyMargin, borderRadius: Layout.baseRadius },
})
