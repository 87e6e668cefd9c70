import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

/** A highlighted note that the guest should read before the payment. */
export function Attention({ children }: { children: string }) {
  const t = useTexts()
  return (
    <View style={styles.box}>
      <Icon name="alert-circle-outline" size={Layout.smallIconSize} color={Colors.rumoraRed} />
      <RumoraText style={styles.text}>
        <RumoraText bold>{t('common.attention')}!</RumoraText> {children}
      </RumoraText>
    </View>
  )
}

/** Reminds the guest that not every debit card comes with internet banking. */
export function AccountNote() {
  const t = useTexts()
  return (
    <RumoraText>
      <RumoraText bold>{t('guestInfoPage.importantInfo')}:</RumoraText> {t('paymentPage.importantInfo2')}
    </RumoraText>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderRadius: 5,
    backgroundColor: Colors.lightergray,
  },
  text: { flex: 1 },
})
