import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FormFrame } from '@/components/fields/FormFrame'
import { RumoraCountryPicker } from '@/components/fields/RumoraCountryPicker'
import { RumoraTextboxPicker } from '@/components/fields/RumoraTextboxPicker'
import { RumoraTextInput } from '@/components/fields/RumoraTextInput'
import { Layout } from '@/components/looks/StyleConstants'
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'

import { getUserData } from '../selectors'
import { PhoneField } from '../shared/PhoneField'
import type { SessionUser } from '../types'
import { showAccountDeletion } from './AccountDeletion'
import { useProfileForm } from './useProfileForm'

export default function EditProfileScreen({ route }: ScreenProps<'editProfile'>) {
  const user = useAppSelector(getUserData)
  return user.isLoggedIn && <ProfileForm user={user} routeKey={route.key} />
}

interface ProfileFormProps {
  user: Extract<SessionUser, { isLoggedIn: true }>
  routeKey: string
}

function ProfileForm({ user, routeKey }: ProfileFormProps) {
  const t = useTexts()
  const form = useProfileForm(user, routeKey)

  function openPassword() {
    dismissKeyboard()
    NavigationService.navigate('changePassword')
  }

  return (
    <RumoraScreen
      header={<RumoraHeader title={t('profile.title')} renderLeftItem={() => <RumoraNavigationButton />} />}
      isBusy={form.isSaving}
    >
      <FormFrame handle={form.frame} style={styles.form}>
        <RumoraTextInput
          label={t('profile.name')}
          maxLength={100}
          autoCapitalize="words"
          autoComplete="name"
          {...form.name}
        />
        <RumoraCountryPicker {...form.country} />
        <View style={styles.line}>
          <RumoraTextboxPicker
            label={t('profile.city')}
            {...form.city}
            containerStyle={styles.city}
            accessibilityLabel="city-picker"
          />
          {form.cityLoad.error && (
            <RumoraButton
              type="text"
              caption={t('common.tryAgain')}
              noFormatting
              onPress={form.cityLoad.retry}
              style={styles.retry}
              accessibilityLabel="try-again-button"
            />
          )}
        </View>
        <RumoraTextInput label={t('profile.idNumber')} maxLength={25} {...form.idNumber} />
        <PhoneField label={t('profile.phone')} phone={user.phone} />
        <RumoraTextInput label={t('profile.email')} value={user.email} editable={false} />
        <RumoraTextInput label={t('profile.birthdate')} keyboardType="numeric" maxLength={10} {...form.birthdate} />
        <RumoraTextInput label={t('profile.address')} maxLength={250} autoComplete="street-address" {...form.address} />
        <RumoraTextboxPicker label={t('profile.prefLang')} {...form.prefLang} accessibilityLabel="language-picker" />
        <RumoraButton
          caption={t('common.Save')}
          onPress={form.handleEditProfile}
          style={styles.save}
          accessibilityLabel="save-button"
        />
        {user.isPasswordExists && (
          <RumoraButton
            type="bordered"
            caption={t('password.title')}
            onPress={openPassword}
            accessibilityLabel="change-password-button"
          />
        )}
        <RumoraButton
          type="text"
          caption={t('profile.deleteAcc')}
          onPress={() => showAccountDeletion(user.isPasswordExists === true)}
          accessibilityLabel="delete-account-button"
        />
      </FormFrame>
      <LoadingOverlay isVisible={form.cityLoad.isLoading} />
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  form: { gap: Layout.smallMargin },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  city: { flex: 1 },
  retry: { alignSelf: 'center', paddingRight: 0 },
  save: { marginTop: Layout.smallMargin },
})
