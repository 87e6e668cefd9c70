import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { changeShowUpdatePhoneNotif } from '../updates'

/** Asks signed-in users without a phone number to add one. */
export function UpdatePhoneBanner() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const isShown = useAppSelector(
    ({ userReducer: { isLoggedIn, userData, showUpdatePhoneNotif } }) =>
      showUpdatePhoneNotif && isLoggedIn && userData?.canUpdatePhone && !userData.phone,
  )
  if (!isShown) return null

  return (
    <View style={styles.banner}>
      <RumoraPressable
        style={styles.question}
        onPress={() => NavigationService.navigate('otpModal', { title: t('phoneBanner.title') })}
        {...generateTestLabel('update-phone-banner')}
      >
        <Icon name="information-circle-outline" size={Layout.tinyIconSize} color={Colors.orange} />
        <RumoraText size={14} style={styles.text}>
          {t('phoneBanner.request')} <RumoraText bold>{t('phoneBanner.link')}</RumoraText>
        </RumoraText>
      </RumoraPressable>
      <RumoraPressable
        style={styles.close}
        onPress={() => dispatch(changeShowUpdatePhoneNotif({ showUpdatePhoneNotif: false }))}
        aria-label={t('common.Close')}
        {...generateTestLabel('close-phone-banner')}
      >
        <Icon name="close-outline" size={Layout.tinyIconSize} color={Colors.black} />
      </RumoraPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', backgroundColor: '#FFF5DF' },
  question: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    minHeight: Layout.touchSize,
    paddingVertical: Layout.smallMargin,
    paddingLeft: Layout.baseMargin,
  },
  text: { flex: 1 },
  close: { width: Layout.touchSize, alignItems: 'center', justifyContent: 'center' },
})
