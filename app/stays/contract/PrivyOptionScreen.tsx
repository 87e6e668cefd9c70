import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { PrivyHeader } from './PrivyHeader'

/** Shown after a payment. The guest registers or signs in at PrivyID, in order to sign the contract. */
export default function PrivyOptionScreen({ route }: ScreenProps<'privyOption'>) {
  const t = useTexts()
  const { isModal, title = t('privy.title'), onClose, handleRegisterPrivy, handleSignInPrivy } = route.params
  return (
    <RumoraScreen header={<PrivyHeader title={title} isModal={isModal} onClose={onClose} />}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.paid}>
          <Icon name="checkmark-circle" size={Layout.smallIconSize} color={textColors.green} />
          <RumoraText bold style={styles.green}>
            {t('myBookings.paymentSuccess')}
          </RumoraText>
        </View>
        <RumoraText role="heading" size={28} bold style={styles.centred}>
          {t('privy.almost')}
        </RumoraText>
        <RumoraRenderHtml source={{ html: t('myBookings.digitalContractGuide') }} />
        <RumoraButton
          caption={t('privy.register')}
          onPress={handleRegisterPrivy}
          accessibilityLabel="register-button"
        />
        <RumoraText size={12} style={styles.warning}>
          {t('myBookings.digitalContractGuide2')}
        </RumoraText>
        <RumoraText size={12} style={styles.centred}>
          {t('myBookings.digitalContractGuide3')}
        </RumoraText>
        <RumoraButton
          type="bordered"
          caption={t('privy.signIn')}
          onPress={handleSignInPrivy}
          accessibilityLabel="login-button"
        />
      </ScrollView>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  page: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  paid: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Layout.smallMargin },
  green: { color: textColors.green },
  centred: { textAlign: 'center' },
  warning: { textAlign: 'center', color: Colors.rumoraDarkred },
})
