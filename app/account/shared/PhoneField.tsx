import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraTextInput } from '@/components/fields/RumoraTextInput'
import { Layout } from '@/components/looks/StyleConstants'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'

interface PhoneFieldProps {
  label: string
  phone?: string
  errorMessage?: string
}

/** Shows the phone number of the account. A new number has to be verified with a code. */
export function PhoneField({ label, phone, errorMessage }: PhoneFieldProps) {
  const t = useTexts()
  function openVerification() {
    dismissKeyboard()
    NavigationService.navigate('otpModal', { title: t('phoneBanner.title') })
  }
  return (
    <View>
      <RumoraTextInput label={label} value={phone} editable={false} errorMessage={errorMessage} />
      <RumoraButton
        type="text"
        caption={t('common.Update')}
        noFormatting
        onPress={openVerification}
        style={styles.update}
        accessibilityLabel="update-phone-button"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // Aligns the button with the phone number.
  update: {
    position: 'absolute',
    top: Layout.tinyMargin,
    right: 0,
    justifyContent: 'flex-end',
    paddingRight: Layout.smallMargin,
    paddingBottom: Layout.tinyMargin,
  },
})
