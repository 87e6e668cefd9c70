import { useState } from 'react'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraTextInput } from '@/components/fields/RumoraTextInput'
import { useForm } from '@/components/fields/useForm'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { isBlank, isEmail } from '@/core/checks'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'

import { requestForgotPassword } from '../profile/profileActions'
import { EntryScreen } from './EntryScreen'

/** The form that requests an e-mail with a link to a new password. */
export default function ForgotPasswordScreen({ route }: ScreenProps<'forgotPassword'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const isBusy = useAppSelector(state => state.userReducer.isLoading)
  const [email, setEmail] = useState('')
  const form = useForm<'email'>()

  async function send() {
    const isComplete = form.check({
      email: isBlank(email) ? t('password.error.email.required') : !isEmail(email) && t('password.error.email.format'),
    })
    if (!isComplete) return
    dismissKeyboard()
    const result = await dispatch(requestForgotPassword({ email: email.trim() }))
    if (result.status === 'failed') return DropdownHolder.alert('error', '', result.reason)
    setEmail('')
    DropdownHolder.alert('success', '', t('password.checkEmail'))
  }

  return (
    <EntryScreen
      title={t('password.forgotPassword')}
      onClose={route.params?.backToHome ? () => NavigationService.navigate('Explore') : undefined}
      isBusy={isBusy}
      frame={form.frame}
    >
      <RumoraTextInput
        label={t('password.email')}
        value={email}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        maxLength={50}
        returnKeyType="send"
        onSubmitEditing={send}
        accessibilityLabel="forgot-password-email-input"
        {...form.field('email', setEmail)}
      />
      <RumoraButton caption={t('password.reset')} onPress={send} accessibilityLabel="reset-password-button" />
    </EntryScreen>
  )
}
