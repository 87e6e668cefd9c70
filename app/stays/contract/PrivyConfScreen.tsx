import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import type { ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { getBookingDetail } from '../selectors'
import { PrivyHeader } from './PrivyHeader'

/** Shown when the name on the booking differs from the name of the PrivyID account. */
export default function PrivyConfScreen({ route }: ScreenProps<'privyConf'>) {
  const t = useTexts()
  const { isModal, isReady, onClose, ...handlers } = route.params
  const stay = useAppSelector(getBookingDetail)
  const isLoading = useAppSelector(state => state.bookingReducer.isLoading)
  const { booking, dsUser } = stay ?? {}
  return (
    <RumoraScreen header={<PrivyHeader title={t('privy.title')} isModal={isModal} onClose={onClose} />}>
      {isLoading || !isReady ? (
        <CustomActivityIndicator />
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <RumoraText style={styles.notice}>{t('privy.notice')}</RumoraText>
          <RumoraText>{t('privy.dataOnBooking')}</RumoraText>
          <IdentityBox name={booking?.guestName} number={booking?.guestID} />
          <RumoraText>{t('privy.dataOnPrivy')}</RumoraText>
          <IdentityBox name={dsUser?.name} number={dsUser?.nik} />
          <RumoraText>{t('privy.privyConfCaption')}</RumoraText>
          <RumoraButton
            caption={t('privy.chatWithOurCS')}
            onPress={handlers.handleContactCSPrivy}
            accessibilityLabel="chat-button"
          />
          <RumoraButton
            type="bordered"
            caption={t('privy.loginAnotherAccount')}
            onPress={handlers.handlePrivyOtherAccount}
            accessibilityLabel="login-another-account-button"
          />
          <RumoraButton
            type="bordered"
            caption={t('privy.registerAnotherAccount')}
            onPress={handlers.handleRegisterPrivy}
            accessibilityLabel="register-another-account-button"
          />
          <RumoraButton
            type="text"
            caption={t('privy.refresh')}
            onPress={handlers.handleRefresh}
            accessibilityLabel="refresh-button"
          />
        </ScrollView>
      )}
    </RumoraScreen>
  )
}

function IdentityBox({ name, number }: { name?: string; number?: string }) {
  const t = useTexts()
  return (
    <View style={styles.person}>
      <RumoraText>
        {t('privy.name')}: <RumoraText bold>{name}</RumoraText>
      </RumoraText>
      <RumoraText>
        {t('privy.nik')}: <RumoraText bold>{number}</RumoraText>
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  notice: { padding: Layout.baseMargin, borderRadius: 5, backgroundColor: Colors.rumoraBgRed },
  person: { gap: Layout.tinyMargin, padding: Layout.baseMargin, borderRadius: 5, backgroundColor: Colors.lightGray },
})
